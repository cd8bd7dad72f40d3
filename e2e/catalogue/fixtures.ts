import { test as base, type Page } from '@playwright/test'
import { serveFiles } from '../../scripts/serveFiles'

interface PageOptions {
  /** light, dark, contrast or sembrio. */
  theme?: string
  package?: string
}

interface Fixtures {
  /** Opens a component's page of the catalogue. */
  openPage: (family: string, options?: PageOptions) => Promise<Page>
}

export const test = base.extend<Fixtures, { catalogue: string }>({
  catalogue: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the pattern
    async ({}, use) => {
      const server = await serveFiles('dist/catalogue')
      await use(server.url)
      server.close()
    },
    { scope: 'worker' }
  ],
  openPage: async ({ page, catalogue }, use) => {
    await use(async (family, options = {}) => {
      await page.goto(`${catalogue}/?${new URLSearchParams({ ...options, family })}`)
      await page.getByTestId('examples').waitFor()
      return page
    })
  }
})

export { expect } from '@playwright/test'
