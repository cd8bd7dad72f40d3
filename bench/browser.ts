import { type Browser, chromium, type Page } from '@playwright/test'
import { exportWeb } from '../scripts/build-web.mjs'
import { findChromium } from '../scripts/run.mjs'
import { serveFiles } from '../scripts/serveFiles'

/** Bundles another first file with the versions and settings of the app, and serves it. */
export async function buildPage(name: string) {
  const folder = `dist/bench/${name}`
  await exportWeb(folder, { ENTRY: `bench/${name}` })
  return { folder, ...(await serveFiles(folder)) }
}

export async function withBrowser<T>(action: (browser: Browser) => Promise<T>): Promise<T> {
  const browser = await chromium.launch({ executablePath: findChromium() })
  try {
    return await action(browser)
  } finally {
    await browser.close()
  }
}

export const newPage = (browser: Browser): Promise<Page> => browser.newPage({ viewport: { width: 390, height: 844 } })

/** Runs a function that a page has put on its window, in so many new browsers. */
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
