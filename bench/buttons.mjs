// How long 500 buttons of the design system take to draw, as a ratio to 500 bare pressables of the same look.
import { join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { chromium } from '@playwright/test'
import { findChromium, quiet, run } from '../scripts/run.mjs'

const folder = 'dist/bench-buttons'

export async function measureButtons() {
  await run('expo', ['export', '-p', 'web', '--output-dir', folder], { env: { ...quiet, ENTRY: 'bench/buttonsPage' } })
  const browser = await chromium.launch({ executablePath: findChromium() })
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
    // No server runs. Each request is answered from the export folder: `/` gives `index.html`, and
    // other paths are decoded first, so `/a%20b.js` reads `a b.js`.
    await page.route('**/*', route => {
      const { pathname } = new URL(route.request().url())
      return route.fulfill({ path: join(folder, pathname === '/' ? 'index.html' : decodeURIComponent(pathname)) })
    })
    await page.goto('http://bench.localhost/')
    // `goto` can return before the page's script has put the function on `window`.
    await page.waitForFunction('window.measureButtons')
    return await page.evaluate('measureButtons(40)')
  } finally {
    await browser.close()
  }
}

// True only if Node was started with this very file, so importing it measures nothing.
if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) console.log(await measureButtons())
