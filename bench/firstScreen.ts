import type { Browser } from '@playwright/test'
import { buildMarket } from '../scripts/build-web.mjs'
import { compressedSize, openFirstWords } from '../scripts/firstWords'
import { serveFiles } from '../scripts/serveFiles'
import { en as homeTexts } from '../src/apps/kvo/features/home/texts/en'
import { texts as sembrioTexts } from '../src/apps/sbo/features/sign-in/texts'
import { buildPage, newPage, withBrowser } from './browser'
import { median } from './median'
import { sandboxUrl, serveSandbox, signIn } from './services'

const folder = 'dist/bench/app'
const sembrioFolder = 'dist/bench/sembrio'
const pairs = 15
/** Milliseconds until a service across the country answers. */
const away = 120

/** From the opening of an address to its first words on the screen, or to some of them, with nothing cached. */
async function open(browser: Browser, url: string, wanted?: string) {
  const page = await newPage(browser)
  const words = await openFirstWords(page, () => page.goto(url), wanted)
  await page.close()
  return words
}

/** Gives the function that opens the app for an agent who is signed in, until the first widget stands. */
async function prepareHome(browser: Browser, url: string) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } })
  const form = await context.newPage()
  await form.goto(url)
  await signIn(form)
  await form.close()

  return async () => {
    const page = await context.newPage()
    await (await context.newCDPSession(page)).send('Network.clearBrowserCache')
    const words = await openFirstWords(page, () => page.goto(url), homeTexts['home.my_listings'])
    await page.close()
    return words
  }
}

export async function measureFirstScreen() {
  const settings = { SANDBOX_URL: sandboxUrl }
  const [empty] = await Promise.all([
    buildPage('empty'),
    buildMarket('singapore', folder, settings),
    buildMarket('sembrio', sembrioFolder, settings)
  ])
  const [app, sembrio, services] = [await serveFiles(folder), await serveFiles(sembrioFolder), await serveSandbox()]
  try {
    return await withBrowser(async browser => {
      const { scripts } = await open(browser, app.url)
      await open(browser, empty.url)
      const openSembrio = () => open(browser, sembrio.url, sembrioTexts.login)
      await openSembrio()
      const openHome = await prepareHome(browser, app.url)
      const times: Record<'app' | 'away' | 'home' | 'sembrio' | 'empty', number[]> = {
        app: [],
        away: [],
        home: [],
        sembrio: [],
        empty: []
      }
      for (let pair = 0; pair < pairs; pair++) {
        services.delay = 0
        times.app.push((await open(browser, app.url)).time)
        times.empty.push((await open(browser, empty.url)).time)
        times.home.push((await openHome()).time)
        times.sembrio.push((await openSembrio()).time)
        services.delay = away
        times.away.push((await open(browser, app.url)).time)
      }
      const ratioOf = (own: number[]) => median(own.map((time, pair) => time / times.empty[pair]!))
      return {
        near: { time: median(times.app), ratio: ratioOf(times.app) },
        away: { time: median(times.away), ratio: ratioOf(times.away) },
        home: { time: median(times.home), ratio: ratioOf(times.home) },
        sembrio: { time: median(times.sembrio), ratio: ratioOf(times.sembrio) },
        empty: median(times.empty),
        kilobytes: scripts.reduce((sum, script) => sum + compressedSize(folder, script), 0)
      }
    })
  } finally {
    app.close()
    sembrio.close()
    empty.close()
    services.close()
  }
}
