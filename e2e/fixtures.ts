import { serve } from '@hono/node-server'
import { test as base, expect, type Page, type Request as PageRequest, type Route } from '@playwright/test'
import { createSandbox, type Sandbox, type SandboxOptions } from '@sandbox/createSandbox'
import { serveFiles } from '../scripts/serveFiles'
import { ahead, setClock } from '../scripts/setClock'
import { english, thai } from './texts'

if (ahead) setClock(globalThis, ahead)

export type Market = 'singapore' | 'malaysia' | 'thailand' | 'sembrio'

/** In the order of the ports that `npm start` uses. With ON_START=1, journeys use the app that it serves. */
const startMarkets: Market[] = ['singapore', 'malaysia', 'thailand', 'sembrio']

/** Markets with the suffix of the sample agents' names, and the app's initial texts. */
export const kelvaroMarkets = [
  ['singapore', 'sg', english],
  ['malaysia', 'my', english],
  ['thailand', 'th', thai]
] as const satisfies [Market, string, typeof english][]

/** Stored flags of an agent who knows the app. Tips for new agents would cover what journeys press. */
export const seenTips = {
  isNewInstall: false,
  hasAgentRatingOnboardingShown: true,
  hasListingAvailabilityTipShown: true,
  isPerformanceBtnTooltipDismissed: true,
  hasLeadsEducationBanner: true,
  hasLDMDownloadPopoverShown: true,
  hasMarketWatchIntoTooltipBeenShown: true,
  hasMarketWatchNotificationsOnboardingBeenShown: true,
  timeMarketWatchFeedbackShown: 1,
  hasPriceRevisionOnBoardScreenShown: ['en'],
  hasNotificationCenterOnboardingShown: true,
  hasQuarloOnboardingTooltipShown: true,
  hasShownSellWithMeOnboardingModal: true
}

interface Fixtures {
  /** Options for the test's sandbox, such as the lifetime of tokens. */
  sandboxOptions: SandboxOptions
  /** The back end, a separate one for each test. */
  sandbox: Sandbox
  /** Resolves to a URL where the same sandbox runs as a server, for streamed responses. */
  sandboxUrl: () => Promise<string>
  /** Opens the app of a market at a path. */
  open: (market: Market, path?: string) => Promise<Page>
}

interface WorkerFixtures {
  addressOf: (market: Market) => Promise<string>
}

/** Passes a request of the page on to the sandbox in this process. */
async function fulfillFromSandbox(route: Route, sandbox: Sandbox) {
  const request = route.request()
  const body = request.postDataBuffer()
  try {
    let response = await sandbox.fetch(
      new Request(request.url(), {
        method: request.method(),
        headers: await request.allHeaders().then(headers => dropPseudo(headers)),
        body: body ? new Uint8Array(body) : undefined
      })
    )
    // Follow redirects here, because requests that the browser redirects aren't intercepted.
    const next = response.status === 302 && response.headers.get('location')
    if (next && new URL(next).origin === new URL(request.url()).origin)
      response = await sandbox.fetch(new Request(next))
    await route.fulfill({
      status: response.status,
      headers: Object.fromEntries(response.headers),
      body: Buffer.from(await response.arrayBuffer())
    })
  } catch {
    await route.abort('connectionfailed').catch(() => undefined)
  }
}

const dropPseudo = (headers: Record<string, string>) =>
  Object.fromEntries(Object.entries(headers).filter(([name]) => !name.startsWith(':')))

export const test = base.extend<Fixtures, WorkerFixtures>({
  addressOf: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the pattern
    async ({}, use) => {
      const servers = new Map<Market, ReturnType<typeof serveFiles>>()
      await use(async market => {
        if (process.env.ON_START) return `http://localhost:${8081 + startMarkets.indexOf(market)}`
        if (!servers.has(market)) servers.set(market, serveFiles(`dist/web/${market}`))
        return (await servers.get(market)!).url
      })
      for (const server of servers.values()) (await server).close()
    },
    { scope: 'worker' }
  ],
  sandboxOptions: [{}, { option: true }],
  sandbox: async ({ sandboxOptions }, use) => use(createSandbox(sandboxOptions)),
  sandboxUrl: async ({ sandbox }, use) => {
    let server: ReturnType<typeof serve> | undefined
    let url: Promise<string> | undefined
    const start = () =>
      new Promise<string>(resolve => {
        // biome-ignore lint/suspicious/noExplicitAny: over HTTP/1 the bindings are always those of HTTP/1
        const fetch = (request: Request, bindings: any) => sandbox.fetch(request, bindings)
        server = serve({ fetch, port: 0 }, ({ port }) => resolve(`http://localhost:${port}`))
      })
    await use(() => {
      url ??= start()
      return url
    })
    if (server && 'closeAllConnections' in server) server.closeAllConnections()
    server?.close()
  },
  open: async ({ page, context, sandbox, sandboxUrl, addressOf }, use) => {
    // Block the development server's messages, or the page would reload when someone saves a file.
    if (process.env.ON_START) await context.routeWebSocket(/\/(hot|message)\b/, () => undefined)
    // Markets that `npm start` serves in parallel each have their own sandbox, on consecutive ports.
    await context.route(/^http:\/\/localhost:401\d\//, async route => {
      const { pathname, search } = new URL(route.request().url())
      if (!pathname.includes('/sse/')) return fulfillFromSandbox(route, sandbox)
      await route.continue({ url: (await sandboxUrl()) + pathname + search }).catch(() => undefined)
    })
    if (ahead) await context.addInitScript(`(${setClock})(globalThis, ${ahead})`)
    await context.addInitScript(tips => {
      if (!localStorage.getItem('locale')) localStorage.setItem('locale', tips)
    }, JSON.stringify(seenTips))
    await use(async (market, path = '/') => {
      await page.goto((await addressOf(market)) + path)
      return page
    })
  }
})

/** Signs in an agent who needs no code, in a market of the Kelvaro flavour. */
export async function signIn(page: Page, username: string, texts = english) {
  await page.getByLabel(texts['login.username'], { exact: true }).fill(`${username}@example.com`)
  await page.getByLabel(texts['login.password'], { exact: true }).fill('Dorvelle1')
  await page.keyboard.press('Enter')
  await expect(page.getByTestId('test-home')).toBeVisible()
  // Encrypting the session takes a moment. Only then do other tabs and the next start find it.
  await expect
    .poll(() => page.evaluate(() => Object.keys(localStorage)))
    .toEqual(expect.arrayContaining(['protected\\default\\AUTH_TOKEN', 'protected\\async\\auth']))
}

/** Opens the home screen from any tab. */
export async function openHome(page: Page, texts = english) {
  const home = page.getByRole('tab', { name: texts['home.title'] })
  // The tab bar is hidden if a list has been scrolled down, even if only to reach a button. Focus shows it again.
  await home.focus()
  await home.click()
}

/** Opens the agent's account from any tab, through the photo on the home screen. */
export async function openAccount(page: Page, texts = english) {
  if (await page.getByTestId('test-account-name').isVisible()) return
  await openHome(page, texts)
  await page.getByTestId('test-dashboard-avatar').click()
  await expect(page.getByTestId('test-account-name')).toBeVisible()
}

/** Presses the sign-out button in the agent's account. The app then asks for a confirmation. */
export async function pressSignOut(page: Page, texts = english) {
  await openAccount(page, texts)
  await page.getByTestId('test-more-sign-out').click()
}

export async function signOut(page: Page, texts = english) {
  await pressSignOut(page, texts)
  await page.getByTestId('alert-dialog').getByRole('button', { name: texts['more.sign_out'] }).click()
}

/** Skips the tour of a listing's insights, which new agents see, and which Back would close first. */
export const skipInsightsTour = (page: Page) =>
  page.addInitScript(() => {
    for (const key of ['lpi_onboarding_seen', 'lpi_coachmark_completed']) {
      localStorage.setItem(`unified-lpi\\${key}`, 'true')
    }
  })

/**
 * Tracks the requests to matching addresses from now on. The returned function waits for the responses to all of them,
 * and until the page has had time to show them.
 */
export function trackRequests(page: Page, address: RegExp) {
  const requests: PageRequest[] = []
  page.on('request', request => {
    if (address.test(request.url())) requests.push(request)
  })
  return async () => {
    // Fail if the address has changed. Otherwise, the journey would pass without waiting for anything.
    expect(requests).not.toHaveLength(0)
    // Also wait for requests that are sent meanwhile.
    for (const request of requests) await request.response()
    await page.waitForTimeout(300)
  }
}

export { expect }
