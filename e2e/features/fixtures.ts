import type { Page } from '@playwright/test'
import { serveFiles } from '../../scripts/serveFiles'
import { test as base, type Market } from '../fixtures'

interface FeatureOptions {
  /** Kind of the sample agent. Defaults to "agent". */
  agent?: string
  /** "en" or "th". Defaults to the market's own language. */
  language?: string
  /** Parameters of the feature. */
  [parameter: string]: string | undefined
}

interface Fixtures {
  /** Signs in a sample agent, and opens a shared feature. Without a feature, the page lists all of them. */
  openFeature: (market: Market, feature?: string, options?: FeatureOptions) => Promise<Page>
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
    // Dismiss the introduction, which would cover what journeys press.
    await page.addLocatorHandler(page.getByTestId('test-auto-tagging-footer-primary-button'), button => button.click())
    await use((market, feature, options) => {
      const parameters = Object.entries({ market, feature, ...options }).filter(([, value]) => value !== undefined)
      return open(market, `/?${new URLSearchParams(parameters as [string, string][])}`)
    })
  }
})

export { expect } from '@playwright/test'
