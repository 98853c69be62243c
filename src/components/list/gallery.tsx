/*
 * Lists three ways to try a `PagedList`: 20 rooms at a time, all 2,000 at once, and a connection
 * that fails now and then. The loaders wait a moment, then cut a page out of `rooms` in memory.
 * Each screen creates its list, starts it with `refresh()` and hands it to `PagedListView`.
 */
import { useState } from 'react'
import { Navigator, screen } from '~/components/navigator/navigator'
import { Row } from '~/components/scaffold/row'
import { Scaffold } from '~/components/scaffold/scaffold'
import { Card, Section } from '~/components/scaffold/section'
import { PagedList } from './paged_list'
import { PagedListView } from './paged_list_view'

const wait = (ms: number) => new Promise(done => setTimeout(done, ms))
/**
 * Pages count from 1. Of 70 rooms, page 4 is `slice(60, 80)`, which holds ten; 80 is not below 70,
 * so `nextPageUrl` is null and the list ends.
 */
const page = <T,>(all: T[], page: number, size = 20) => ({
  data: {
    items: all.slice((page - 1) * size, page * size),
    nextPageUrl: page * size < all.length ? 'next' : null,
    total: all.length,
  },
})
const rooms = Array.from({ length: 2000 }, (_, at) => ({ id: at + 1, name: `Phòng ${at + 1}`, images: [] }))

/** 2,000 cards, of which `size` arrive at a time. */
const LongList = screen(async () => ({
  default: ({ size }: { size: number }) => {
    // Kept in state so that a new render finds the same list; created in the body, it would load
    // from the start each time.
    const [list] = useState(() => {
      const list = new PagedList(async at => {
        await wait(at === 1 ? 100 : 300)
        return page(rooms, at, size)
      })
      list.refresh()
      return list
    })
    return (
      <Scaffold title="2.000 phòng">
        <PagedListView
          list={list}
          header={<Section title="Phía trên danh sách">Cuộn cùng các phòng</Section>}
          row={room => (
            <Card onPressed={() => Navigator.push(Failing)}>
              <b>{room.name}</b>
              <p>123 Nguyễn Trãi, Phường Thượng Đình, Quận Thanh Xuân, Hà Nội</p>
              <p>2.500.000 VNĐ/phòng</p>
            </Card>
          )}
        />
      </Scaffold>
    )
  },
}))

/** The first load and the third page fail once. */
const Failing = screen(async () => ({
  default: () => {
    const [list] = useState(() => {
      // Belongs to this one list, so the failures come again when the screen is opened anew.
      const failed = new Set<number>()
      const list = new PagedList(async at => {
        await wait(1000)
        // Odd pages fail at their first request. The number is noted before the throw, which lets
        // the next try through.
        if (at % 2 && !failed.has(at)) {
          failed.add(at)
          throw new Error('Không có kết nối mạng')
        }
        return page(rooms.slice(0, 70), at)
      })
      list.refresh()
      return list
    })
    return (
      <Scaffold title="Mạng chập chờn">
        <PagedListView list={list} shape="pictures" row={room => <Card>{room.name}</Card>} />
      </Scaffold>
    )
  },
}))

export default () => (
  <Section flush>
    <Row title="2.000 phòng, 20 mỗi trang" onPressed={() => Navigator.push(LongList, { size: 20 })} />
    <Row title="2.000 phòng cùng lúc" onPressed={() => Navigator.push(LongList, { size: 2000 })} />
    <Row title="Mạng chập chờn" onPressed={() => Navigator.push(Failing)} />
  </Section>
)
