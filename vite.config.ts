import { readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import react from '@vitejs/plugin-react'
import type { Connect, CSSOptions, HttpServer, Plugin } from 'vite'
import { runnerImport } from 'vite'
import { defineConfig } from 'vitest/config'
import { securityHeaders } from './tools/security_headers.ts'

const alias = { '~': fileURLToPath(new URL('src', import.meta.url)) }

/** Serves the stand-in back-ends beside the app, from the same address. */
function sandbox(): Plugin {
  const attach = async (server: { httpServer: unknown; middlewares: Connect.Server }) => {
    const { module } = await runnerImport<typeof import('./sandbox/main.ts')>('./sandbox/main.ts', {
      root: import.meta.dirname,
      resolve: { alias },
    })
    await module.attachSandbox(server.middlewares, server.httpServer as HttpServer | null)
  }
  return { name: 'stavira-sandbox', apply: 'serve', configureServer: attach, configurePreviewServer: attach }
}

/** One module per icon. The library keeps all in one module, which would bring every screen's icons with the first script. */
function icons(): Plugin {
  const library = readFileSync(new URL('node_modules/react-icons/md/index.mjs', import.meta.url), 'utf8')
  return {
    name: 'stavira-icons',
    apply: 'build',
    enforce: 'pre',
    transform: code =>
      code.replace(/import \{([^}]+)\} from 'react-icons\/md'/g, (_, names: string) =>
        Array.from(names.matchAll(/\w+/g), ([name]) => `import { ${name} } from 'icon:${name}'`).join(';'),
      ),
    resolveId: id => (id.startsWith('icon:') ? `\0${id}` : undefined),
    load(id) {
      if (!id.startsWith('\0icon:')) return
      const start = library.indexOf(`export function ${id.slice(6)} (`)
      return `import { GenIcon } from 'react-icons/lib'\n${library.slice(start, library.indexOf('\n}', start) + 2)}`
    },
  }
}

type Modules = { getModuleInfo(id: string): { importedIds: readonly string[]; importers: readonly string[] } | null }
const withControls = new Map<string, boolean>()
/** Dialogs and controls make up half of it, and pages that only show something do without them. */
function needsControls(id: string, modules: Modules): boolean {
  if (id.includes('@base-ui')) return true
  if (!withControls.has(id)) {
    withControls.set(id, false) // as far as a circle of imports goes
    withControls.set(id, modules.getModuleInfo(id)?.importedIds.some(other => needsControls(other, modules)) ?? false)
  }
  return withControls.get(id)!
}
const roles = new Map<string, Set<string>>()
const areas = { admin: 'admin', owner: 'owner', profile: 'renter', shop: 'renter', chat: 'renter', find_room: 'find' }
/** What hosts and administrators open, wherever it lies. */
const forBoth = /screen\/(admin\/(motel_room|potential_user|post\/post_details)|owner\/service)\//
/** Who needs it: the screens that import it, directly or not, tell. */
function rolesOf(id: string, modules: Modules): Set<string> {
  let found = roles.get(id)
  if (found) return found
  roles.set(id, (found = new Set()))
  const area = /src\/screen\/(\w+)/.exec(id)?.[1]
  if (area) found.add(areas[area as keyof typeof areas] ?? 'other')
  if (forBoth.test(id)) found.add('owner').add('admin')
  for (const other of modules.getModuleInfo(id)?.importers ?? []) for (const role of rolesOf(other, modules)) found.add(role)
  return found
}
const roleOf = (id: string, modules: Modules) => {
  const [role, second] = rolesOf(id, modules)
  return second ? 'common' : role === 'other' ? null : role
}
const shared = /icon:|src\/(?!screen)|@base-ui|@floating-ui/

/** The splash picture stands in the page itself: it need not wait for the styles of all the rest. */
const stylesLast: Plugin = {
  name: 'stavira-styles-last',
  apply: 'build',
  transformIndexHtml: {
    order: 'post',
    handler(html) {
      const styles = html.match(/ *<link rel="stylesheet".*\n/g) ?? []
      const page = styles.reduce((page, link) => page.replace(link, '').replace('  </body>', `${link}  </body>`), html)
      // What has once failed to preload stays missing in Safari, however often the page is loaded anew.
      return page.replace(
        /<link rel="modulepreload" crossorigin href=(".*?")>/g,
        '<script type="module" crossorigin src=$1></script>',
      )
    },
  },
}

/** A screen's code comes together with its styles; Vite would ask for it only once they are here. */
const codeWithStyles: Plugin = {
  name: 'stavira-code-with-styles',
  apply: 'build',
  transform(code, id) {
    if (!id.includes('vite/preload-helper')) return
    const waiting = /return promise\.then\(([\s\S]*)baseModule\(\)/
    if (!waiting.test(code)) this.error('The helper has changed')
    return code.replace(waiting, 'const code = baseModule(); code.catch(() => {}); return promise.then($1code')
  },
}

/** Before a value that older phones don't know, the nearest one that they do. */
const olderValues: CSSOptions['postcss'] = {
  plugins: [
    {
      postcssPlugin: 'stavira-older-values',
      Declaration(line) {
        const value = line.value
          .replace(/(\d)dvh/g, '$1vh')
          .replace(/(\d)cqw/g, '$1vw')
          .replace(/color-mix\(in srgb, (var\([\w-]+\)).*\)/, '$1')
        if (value !== line.value) line.cloneBefore({ value })
      },
    },
  ],
}

export default defineConfig({
  plugins: [react(), icons(), stylesLast, codeWithStyles, !process.env.VITEST && sandbox(), securityHeaders()],
  resolve: { alias },
  css: { postcss: olderValues },
  // All at the start: a library that is first met on the way makes the page load anew.
  optimizeDeps: { entries: ['index.html', 'src/**/*.{ts,tsx}', '!**/*.test.ts'] },
  build: {
    target: ['chrome90', 'safari15'], // `platform/old_phones.ts` brings what they lack beside the syntax
    reportCompressedSize: true,
    // For the first script only: what has once failed to load so stays missing in Safari.
    modulePreload: { polyfill: false, resolveDependencies: (_, files, { hostType }) => (hostType === 'html' ? files : []) },
    chunkSizeWarningLimit: 600,
    rolldownOptions: {
      transform: { assumptions: { setPublicClassFields: true } }, // plain assignments, which are as quick as what they replace
      checks: { ineffectiveDynamicImport: false }, // the screens of every start are in the index of screens too
      output: {
        codeSplitting: {
          groups: [
            { name: 'first', tags: ['$initial'], priority: 3 }, // all that every start needs
            // What most screens share comes in two files, in idle time: a screen then brings little more than itself.
            {
              debugName: 'shared',
              name: (id, modules) => (needsControls(id, modules) ? null : 'shared'),
              test: shared,
              minShareCount: 3,
              priority: 2,
            },
            { name: 'controls', test: shared, minShareCount: 3, priority: 1 },
            // One file for each kind of user: whoever opens a second screen has its code.
            {
              debugName: 'common',
              name: (id, modules) => (roleOf(id, modules) === 'common' ? 'common' : null),
              test: /src\/(?!kit)/,
              priority: 0.5,
            },
            { debugName: 'roles', name: (id, modules) => roleOf(id, modules), test: /src\/(?!kit)/, priority: 0 },
          ],
        },
      },
    },
  },
  test: {
    include: ['src/**/*.test.{ts,tsx}', 'sandbox/**/*.test.ts'],
    setupFiles: 'tests/quiet.ts',
    // A busy machine is slow, not wrong.
    testTimeout: 30_000,
    hookTimeout: 30_000,
  },
})
