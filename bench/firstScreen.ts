import { en as homeTexts } from '@kvo/features/home/texts/en'
import type { BrowserContext, Page } from '@playwright/test'
import { texts as sembrioTexts } from '@sbo/features/sign-in/texts'
import { buildMarket } from '../scripts/build-web.mjs'
import { compressedSize, openFirstWords } from '../scripts/firstWords'
import { serveFiles } from '../scripts/serveFiles'
import { buildPage, newContext, newPage, withBrowser, withPersistentBrowser } from './browser'
import { median } from './median'
import { sandboxUrl, serveSandbox, signIn } from './services'

const folder = 'dist/bench/app'
const sembrioFolder = 'dist/bench/sembrio'
const pairs = 15
/** Browsers only cache compiled scripts after a few visits. */
const warmUpVisits = 5
/** Simulated response time of a service across the country, in ms. */
const withDelay = 120

/** Measures the time from opening a URL until its first text shows, or `wanted` if given. */
async function open(page: Page, url: string, wanted?: string) {
  const words = await openFirstWords(page, () => page.goto(url), wanted)
  await page.close()
  return words
}

/** Signs in. Returns a function that opens the app again and waits for the first widget. */
async function prepareHome(context: BrowserContext, url: string) {
  const form = await context.newPage()
  await form.goto(url)
  await signIn(form)
  // Home shows before the session is encrypted and stored, and the next visit needs it.
  await form.waitForFunction(() =>
    ['default\\AUTH_TOKEN', 'async\\auth'].every(record => localStorage.getItem(`protected\\${record}`))
  )
  // Reload in the same tab: the code cache then covers all that has run, not only what runs at once.
  for (let visit = 0; visit < warmUpVisits; visit++) {
    await form.reload()
    await form.getByText(homeTexts['home.my_listings']).waitFor()
  }
  await form.close()

  return async ({ isNew }: { isNew: boolean }) => {
    const page = await context.newPage()
    if (isNew) await (await context.newCDPSession(page)).send('Network.clearBrowserCache')
    return open(page, url, homeTexts['home.my_listings'])
  }
}

export async function measureFirstScreen() {
  const settings = { SANDBOX_URL: sandboxUrl }
  const [empty] = await Promise.all([
    buildPage('empty'),
    buildMarket('singapore', folder, settings),
    buildMarket('sembrio', sembrioFolder, settings)
  ])
  const app = await serveFiles(folder)
  const [cached, emptyCached] = [
    await serveFiles(folder, { isCacheable: true }),
    await serveFiles(empty.folder, { isCacheable: true })
  ]
  const [sembrio, services] = [await serveFiles(sembrioFolder), await serveSandbox()]
  try {
    return await withPersistentBrowser(own =>
      withBrowser(async browser => {
        /** Opens a page with an empty cache. */
        const openNew = async (url: string, wanted?: string) => open(await newPage(browser), url, wanted)
        const openSembrio = () => openNew(sembrio.url, sembrioTexts.login)
        const { scripts } = await openNew(app.url)
        await openNew(empty.url)
        await openSembrio()
        const openHome = await prepareHome(await newContext(browser), app.url)
        const openAgain = await prepareHome(own, cached.url)
        const openEmptyAgain = async () => open(await own.newPage(), emptyCached.url)
        for (let visit = 0; visit < warmUpVisits; visit++) await openEmptyAgain()
        const times: Record<'app' | 'withDelay' | 'home' | 'again' | 'sembrio' | 'empty' | 'emptyAgain', number[]> = {
          app: [],
          withDelay: [],
          home: [],
          again: [],
          sembrio: [],
          empty: [],
          emptyAgain: []
        }
        for (let pair = 0; pair < pairs; pair++) {
          services.delay = 0
          times.app.push((await openNew(app.url)).time)
          times.empty.push((await openNew(empty.url)).time)
          times.home.push((await openHome({ isNew: true })).time)
          times.again.push((await openAgain({ isNew: false })).time)
          times.emptyAgain.push((await openEmptyAgain()).time)
          times.sembrio.push((await openSembrio()).time)
          services.delay = withDelay
          times.withDelay.push((await openNew(app.url)).time)
        }
        const compare = (own: number[], empty = times.empty) => ({
          time: median(own),
          ratio: median(own.map((time, pair) => time / empty[pair]!)),
          empty: median(empty)
        })
        return {
          near: compare(times.app),
          withDelay: compare(times.withDelay),
          home: compare(times.home),
          // Compare with a cached empty page, which is faster, too.
          again: compare(times.again, times.emptyAgain),
          sembrio: compare(times.sembrio),
          kilobytes: scripts.reduce((sum, script) => sum + compressedSize(folder, script), 0)
        }
      })
    )
  } finally {
    app.close()
    cached.close()
    emptyCached.close()
    sembrio.close()
    empty.close()
    services.close()
  }
}
