import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { gzipSync } from 'node:zlib'
import { serve } from '@hono/node-server'
import type { Browser } from '@playwright/test'
import { createSandbox } from '../sandbox/createSandbox'
import { buildWeb } from '../scripts/build-web.mjs'
import { serveFiles } from '../scripts/serveFiles'
import { buildPage, newPage, withBrowser } from './browser'
import { median } from './median'

const market = 'singapore'
const pairs = 15

// Text, since the page would not know the helpers that the compiler puts into functions.
const noteFirstWords = `
  requestAnimationFrame(function look() {
    const hasWords = document.getElementById('root')?.textContent.trim()
    if (hasWords && !document.getElementById('launch-screen')) window.shownAt = performance.now()
    else requestAnimationFrame(look)
  })
`

/** From the opening of an address to its first words on the screen, with nothing cached. */
async function open(browser: Browser, url: string) {
  const page = await newPage(browser)
  const scripts: string[] = []
  page.on('response', response => {
    if (response.url().endsWith('.js')) scripts.push(new URL(response.url()).pathname)
  })
  await page.addInitScript(noteFirstWords)
  await page.goto(url)
  const shownAt = await page.waitForFunction('window.shownAt')
  const time = Number(await shownAt.jsonValue())
  const loaded = [...scripts]
  await page.close()
  return { time, scripts: loaded }
}

async function serveSandbox(): Promise<() => void> {
  const sandbox = createSandbox({ onRequest: () => {} })
  return new Promise(resolve => {
    // biome-ignore lint/suspicious/noExplicitAny: over HTTP/1 the bindings are always those of HTTP/1
    const server = serve({ fetch: (request, bindings) => sandbox.fetch(request, bindings as any), port: 4010 })
    server.once('listening', () => resolve(() => server.close()))
    // Somebody works with a sandbox already: it does as well.
    server.once('error', () => resolve(() => {}))
  })
}

export async function measureFirstScreen() {
  await buildWeb([market])
  const folder = `dist/web/${market}`
  const [app, empty, closeSandbox] = [await serveFiles(folder), await buildPage('empty'), await serveSandbox()]
  try {
    return await withBrowser(async browser => {
      await open(browser, app.url)
      await open(browser, empty.url)
      const times = { app: [] as number[], empty: [] as number[] }
      let scripts: string[] = []
      for (let pair = 0; pair < pairs; pair++) {
        const shown = await open(browser, app.url)
        scripts = shown.scripts
        times.app.push(shown.time)
        times.empty.push((await open(browser, empty.url)).time)
      }
      const bytes = scripts.reduce((sum, path) => sum + gzipSync(readFileSync(join(folder, path))).length, 0)
      return {
        app: median(times.app),
        empty: median(times.empty),
        ratio: median(times.app.map((time, pair) => time / times.empty[pair]!)),
        kilobytes: bytes / 1024
      }
    })
  } finally {
    app.close()
    empty.close()
    closeSandbox()
  }
}
