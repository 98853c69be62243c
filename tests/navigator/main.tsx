// A small app of plain screens, to try the navigation stack in a real browser.
import '~/theme.css'
import { observer } from 'mobx-react-lite'
import { Activity, useEffect, useState } from 'react'
import { createRoot } from 'react-dom/client'
import { dialog, type Gives, Navigator, type Route, screen, sheet } from '../../src/kit/navigator/navigator'
import { KeptController, NavigatorView, useBack, useKeptController, useRoute } from '../../src/kit/navigator/navigator_view'

/**
 * What happened, in order. It hangs on window together with Navigator, so a script in the page can
 * read the one and drive the other.
 */
const seen: string[] = []
Object.assign(window, { seen, Navigator })
/**
 * Gives back a function and writes nothing until that is called. So note('x') can serve as a
 * handler or a cleanup, while note('x')() writes at once.
 */
const note = (text: string) => () => void seen.push(text)

/**
 * Stands in for a dynamic import: the view arrives 30 ms later, as the default of a module.
 */
const soon = <T,>(View: T) => new Promise<{ default: T }>(done => setTimeout(() => done({ default: View }), 30))
const Page = screen<{ name: string } & Gives<string>>(() => soon(PageView))
const Ask = dialog<{ name: string } & Gives<string>>(() => soon(AskView))
const Choose = sheet<{ name: string } & Gives<string>>(() => soon(AskView))
const Slow = screen<{ name: string }>(() => soon(SlowView))
const Form = screen<{ name: string }>(() => soon(FormView))
const Broken = screen<{ name: string }>(() => Promise.reject(new Error('this code does not load')))

/**
 * Counts the loads of Shaky. The first finds 0 and is refused, the next finds 1 and gets the page,
 * so a second try succeeds.
 */
let tries = 0
const Shaky = screen<{ name: string }>(() => (tries++ ? soon(PageView) : Promise.reject(new Error('not this time'))))

/**
 * Writes down what the opened page was closed with, such as 'second gave done', once its promise
 * settles.
 */
const open = (name: string, target: typeof Page | typeof Ask | typeof Choose) =>
  Navigator.push(target, { name }).then(result => seen.push(`${name} gave ${result}`))

/**
 * The route of the page where 'remember me' was tapped. A dialog or sheet above can close that
 * page through it, while the page is not on top.
 */
let late: Route | undefined
const PageView = observer(({ name }: { name: string }) => {
  const route = useRoute()
  const [taps, setTaps] = useState(0)
  // The cleanup is handed over uncalled and runs when the page is removed, or when an Activity
  // hides it.
  useEffect(() => {
    note(`${name} wakes`)()
    return note(`${name} sleeps`)
  }, [name])
  return (
    <>
      <h1>{name}</h1>
      <button type="button" onClick={() => open('second', Page)}>
        open page
      </button>
      <button type="button" onClick={() => open('question', Ask)}>
        open dialog
      </button>
      <button type="button" onClick={() => open('choice', Choose)}>
        open sheet
      </button>
      <button type="button" onClick={() => Navigator.push(Form, { name: 'form' })}>
        open form
      </button>
      <button type="button" onClick={() => Navigator.push(Slow, { name: 'shell' })}>
        open shell
      </button>
      <button type="button" onClick={() => Navigator.push(Broken, { name: 'broken' }).then(note('broken is gone'))}>
        open broken
      </button>
      <button type="button" onClick={() => Navigator.replaceAll(Page, { name: 'home' })}>
        start anew
      </button>
      <button type="button" onClick={() => Navigator.replaceAll(Shaky, { name: 'late home' })}>
        start with trouble
      </button>
      <button type="button" onClick={() => setTaps(taps + 1)}>
        taps {taps}
      </button>
      <button type="button" onClick={() => (late = route)}>
        remember me
      </button>
      <button type="button" onClick={() => route.close('done')}>
        done
      </button>
      <div style={{ height: 3000 }} />
    </>
  )
})
/**
 * Serves both the dialog and the sheet, which differ only in how they are declared.
 */
const AskView = ({ name }: { name: string }) => {
  const route = useRoute()
  return (
    <>
      <h2>{name}</h2>
      <button type="button" onClick={() => route.close('yes')}>
        yes
      </button>
      <button type="button" onClick={() => open('over', Page)}>
        go on
      </button>
      <button type="button" onClick={() => late?.close('late')}>
        close the page below
      </button>
    </>
  )
}
const FormView = ({ name }: { name: string }) => {
  // The handler only writes a line; the button below leaves by way of route.close.
  useBack(note('form asks first'))
  const route = useRoute()
  return (
    <>
      <h1>{name}</h1>
      <button type="button" onClick={() => route.close()}>
        leave
      </button>
    </>
  )
}
/** Draws a slow page in the background, while something more urgent comes up again and again. */
const SlowView = ({ name }: { name: string }) => {
  // Held in state so that the ten redraws pass on the same object. A new one each time would give
  // the page behind another value to keep its things in.
  const [kept] = useState({})
  const [ticks, setTicks] = useState(0)
  // Ten updates, 20 ms apart, and then quiet. Each is more urgent than the hidden tree and can
  // interrupt its drawing.
  useEffect(() => {
    if (ticks < 10) setTimeout(() => setTicks(ticks + 1), 20)
  }, [ticks])
  return (
    <>
      <h1>{name}</h1>
      <Activity mode="hidden">
        <KeptController value={kept}>
          <Behind />
        </KeptController>
      </Activity>
    </>
  )
}
const Behind = () => {
  // Writes a line each time the controller is made, so a second load would show in the list.
  useKeptController(() => {
    note('the page behind loads')()
    return {}
  })
  // React calls this function when it draws the component with fresh state. If a drawing is thrown
  // away before it is finished, the next one begins anew and writes the line again.
  useState(note('the page behind is begun'))
  return (
    <>
      {[...'abcdefghijklmnopqrst'].map(name => (
        <Part key={name} isLast={name === 't'} />
      ))}
    </>
  )
}
const Part = ({ isLast }: { isLast: boolean }) => {
  // Keeps the thread busy for 10 ms. Twenty parts make about 200 ms, and React can only pause
  // between parts, not within one.
  for (const end = performance.now() + 10; performance.now() < end; );
  if (isLast) note('the page behind is drawn')()
  return null
}

// The stack has its first page before the view is drawn for the first time.
Navigator.start()
Navigator.replaceAll(Page, { name: 'home' })
createRoot(document.getElementById('app')!).render(<NavigatorView failed={() => null} />)
