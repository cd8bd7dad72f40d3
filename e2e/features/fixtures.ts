import type { Page } from '@playwright/test'
import { serveFiles } from '../../scripts/serveFiles'
import { test as base, type Market } from '../fixtures'

interface Opening {
  /** The kind of sample agent; without it, "agent". */
  agent?: string
  /** "en" or "th"; without it, the market's own. */
  language?: string
  /** What the feature takes. */
  [parameter: string]: string | undefined
}

interface Fixtures {
  /** Signs a sample agent in and opens a shared feature. Without a name, the page lists what it can open. */
  openFeature: (market: Market, feature?: string, opening?: Opening) => Promise<Page>
}

export const test = base.extend<Fixtures>({
  addressOf: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the pattern
    async ({}, use) => {
      const server = await serveFiles('dist/features')
      await use(async () => server.url)
      server.close()
    },
    { scope: 'worker' }
  ],
  openFeature: async ({ open, page }, use) => {
    // An introduction would cover what journeys press.
    await page.addLocatorHandler(page.getByTestId('test-auto-tagging-footer-primary-button'), button => button.click())
    await use((market, feature, opening) => {
      const wanted = Object.entries({ market, feature, ...opening }).filter(([, value]) => value !== undefined)
      return open(market, `/?${new URLSearchParams(wanted as [string, string][])}`)
    })
  }
})

export { expect } from '@playwright/test'
