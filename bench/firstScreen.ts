import type { Browser, BrowserContext } from '@playwright/test'
import { buildMarket } from '../scripts/build-web.mjs'
import { compressedSize, openFirstWords } from '../scripts/firstWords'
import { serveFiles } from '../scripts/serveFiles'
import { en as homeTexts } from '../src/apps/kvo/features/home/texts/en'
import { texts as sembrioTexts } from '../src/apps/sbo/features/sign-in/texts'
import { buildPage, newContext, newPage, withBrowser, withOwnBrowser } from './browser'
import { median } from './median'
import { sandboxUrl, serveSandbox, signIn } from './services'

const folder = 'dist/bench/app'
const sembrioFolder = 'dist/bench/sembrio'
const pairs = 15
/** Browsers compile scripts for good once they have met them a few times. */
const visitsBefore = 5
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
async function prepareHome(context: BrowserContext, url: string) {
  const form = await context.newPage()
  await form.goto(url)
  await signIn(form)
  // Home stands before the sign-in is encrypted and stored, and the next visit needs it.
  await form.waitForFunction(() =>
    ['default\\AUTH_TOKEN', 'async\\auth'].every(record => localStorage.getItem(`protected\\${record}`))
  )
  await form.close()

  return async ({ isNew }: { isNew: boolean }) => {
    const page = await context.newPage()
    if (isNew) await (await context.newCDPSession(page)).send('Network.clearBrowserCache')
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
  const [app, kept] = [await serveFiles(folder), await serveFiles(folder, { isKept: true })]
  const [sembrio, services] = [await serveFiles(sembrioFolder), await serveSandbox()]
  try {
    return await withOwnBrowser(own =>
      withBrowser(async browser => {
        const { scripts } = await open(browser, app.url)
        await open(browser, empty.url)
        const openSembrio = () => open(browser, sembrio.url, sembrioTexts.login)
        await openSembrio()
        const openHome = await prepareHome(await newContext(browser), app.url)
        const openAgain = await prepareHome(own, kept.url)
        for (let visit = 0; visit < visitsBefore; visit++) await openAgain({ isNew: false })
        const times: Record<'app' | 'away' | 'home' | 'again' | 'sembrio' | 'empty', number[]> = {
          app: [],
          away: [],
          home: [],
          again: [],
          sembrio: [],
          empty: []
        }
        for (let pair = 0; pair < pairs; pair++) {
          services.delay = 0
          times.app.push((await open(browser, app.url)).time)
          times.empty.push((await open(browser, empty.url)).time)
          times.home.push((await openHome({ isNew: true })).time)
          times.again.push((await openAgain({ isNew: false })).time)
          times.sembrio.push((await openSembrio()).time)
          services.delay = away
          times.away.push((await open(browser, app.url)).time)
        }
        const ratioOf = (own: number[]) => median(own.map((time, pair) => time / times.empty[pair]!))
        return {
          near: { time: median(times.app), ratio: ratioOf(times.app) },
          away: { time: median(times.away), ratio: ratioOf(times.away) },
          home: { time: median(times.home), ratio: ratioOf(times.home) },
          again: { time: median(times.again), ratio: ratioOf(times.again) },
          sembrio: { time: median(times.sembrio), ratio: ratioOf(times.sembrio) },
          empty: median(times.empty),
          kilobytes: scripts.reduce((sum, script) => sum + compressedSize(folder, script), 0)
        }
      })
    )
  } finally {
    app.close()
    kept.close()
    sembrio.close()
    empty.close()
    services.close()
  }
}
