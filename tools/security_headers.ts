import { createHash } from 'node:crypto'
import { readFileSync } from 'node:fs'
import { resolve } from 'node:path'
import type { Plugin } from 'vite'

const originOf = (address = '') => (URL.canParse(address) ? new URL(address).origin : '')

/** What the page may load, and from where: all that the settings name, and what stands in the page itself. */
function contentPolicy(settings: Record<string, string>, page: string) {
  const addresses = Object.entries(settings).filter(([name]) => /^VITE_(API|SOCKET|PLACE|LINK_PREVIEW|SENTRY)/.test(name))
  const servers = addresses.map(([, address]) => originOf(address))
  const sockets = [settings.VITE_SOCKET, settings.VITE_SOCKET_DEV].map(address => originOf(address).replace(/^http/, 'ws'))
  // Before iOS 16 the page's own address lets no socket through.
  const ownSocket = settings.VITE_SOCKET && !originOf(settings.VITE_SOCKET) && 'wss:'
  const push = settings.VITE_FIREBASE_PROJECT_ID && 'https://*.googleapis.com'
  const analytics = settings.VITE_FIREBASE_MEASUREMENT_ID && 'https://*.googletagmanager.com'
  const reports = analytics && 'https://*.google-analytics.com https://*.analytics.google.com'
  const inline = (tag: string) =>
    Array.from(page.matchAll(new RegExp(`<${tag}>(.*?)</${tag}>`, 'gs')), ([, text]) => {
      return `'sha256-${createHash('sha256').update(text!).digest('base64')}'`
    })

  const allowed = {
    'default-src': ["'none'"],
    'script-src': ["'self'", ...inline('script'), analytics],
    'style-src': ["'self'", ...inline('style')],
    'font-src': ["'self'"],
    // Pictures of linked pages come from anywhere.
    'img-src': ["'self'", 'data:', 'blob:', 'http:', 'https:'],
    'media-src': ["'self'", 'blob:', 'http:', 'https:'],
    'connect-src': ["'self'", 'blob:', ...servers, ...sockets, ownSocket, settings.VITE_FILES, push, analytics, reports],
    'frame-src': ['http:', 'https:'],
    'worker-src': ["'self'", 'blob:'],
    'base-uri': ["'none'"],
    'form-action': ["'none'"],
    'frame-ancestors': ["'none'"],
  }
  return Object.entries(allowed)
    .map(([what, from]) => [what, ...new Set(from.filter(Boolean))].join(' '))
    .join('; ')
}

/** Writes `_headers` beside the page, in the form that hosts of static sites read; the preview sends them, too. */
export function securityHeaders(): Plugin {
  let settings: Record<string, string>
  return {
    name: 'stavira-security-headers',
    configResolved(config) {
      settings = config.env
    },
    generateBundle: {
      order: 'post',
      handler(_, files) {
        const page = files['index.html']
        if (page?.type !== 'asset') return
        const policy = contentPolicy(settings, String(page.source))
        const source = `/*\n  Content-Security-Policy: ${policy}\n  X-Content-Type-Options: nosniff\n`
        this.emitFile({ type: 'asset', fileName: '_headers', source })
      },
    },
    configurePreviewServer({ config, middlewares }) {
      const file = resolve(config.root, config.build.outDir, '_headers')
      middlewares.use((_, response, next) => {
        // Anew each time: another build may have taken its place.
        for (const [, name, value] of readFileSync(file, 'utf8').matchAll(/^ +(\S+): (.*)$/gm)) response.setHeader(name!, value!)
        next()
      })
    },
  }
}
