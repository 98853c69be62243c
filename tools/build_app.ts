import { build } from 'vite'

/** The production build into `dist`. */
export async function buildApp() {
  // Running these tools has set it to "development", which would bring React's slow development code.
  process.env.NODE_ENV = 'production'
  await build({ logLevel: 'warn' })
}
