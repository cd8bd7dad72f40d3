import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { type Browser, type BrowserContext, chromium, type Page } from '@playwright/test'
import { exportWeb } from '../scripts/build-web.mjs'
import { requireChromium } from '../scripts/run.mjs'
import { serveFiles } from '../scripts/serveFiles'

// Find the browser first, because building the pages takes minutes.
const executablePath = requireChromium()

/** Bundles a page with the app's dependencies and settings, and serves it. */
export async function buildPage(name: string) {
  const folder = `dist/bench/${name}`
  await exportWeb(folder, { ENTRY: `bench/${name}` })
  return { folder, ...(await serveFiles(folder)) }
}

export async function withBrowser<T>(action: (browser: Browser) => Promise<T>): Promise<T> {
  const browser = await chromium.launch({ executablePath })
  try {
    return await action(browser)
  } finally {
    await browser.close()
  }
}

const phone = { viewport: { width: 390, height: 844 } }

export const newContext = (browser: Browser): Promise<BrowserContext> => browser.newContext(phone)
export const newPage = (browser: Browser): Promise<Page> => browser.newPage(phone)

/** Uses a persistent profile. Unlike other contexts, it caches scripts and their compiled code on disk. */
export async function withPersistentBrowser<T>(action: (context: BrowserContext) => Promise<T>): Promise<T> {
  const profile = await mkdtemp(join(tmpdir(), 'bench-'))
  const context = await chromium.launchPersistentContext(profile, { executablePath, ...phone })
  try {
    return await action(context)
  } finally {
    await context.close()
    await rm(profile, { recursive: true, force: true, maxRetries: 5 })
  }
}

/** Calls a function that the page has put on `window`, each time in a new browser. */
export async function measureOnPages<T>(name: string, call: string, times: number): Promise<T[]> {
  const site = await buildPage(name)
  const answers: T[] = []
  try {
    while (answers.length < times) {
      await withBrowser(async browser => {
        const page = await newPage(browser)
        await page.goto(site.url)
        await page.waitForFunction(`window.${call.split('(')[0]}`)
        answers.push((await page.evaluate(call)) as T)
      })
    }
    return answers
  } finally {
    site.close()
  }
}

export const measureOnPage = async <T>(name: string, call: string): Promise<T> =>
  (await measureOnPages<T>(name, call, 1))[0] as T
