import type { Page } from '@playwright/test'
import { buildMarket } from '../scripts/build-web.mjs'
import { serveFiles } from '../scripts/serveFiles'
import { newPage, withBrowser } from './browser'
import { sandboxUrl, serveSandbox, signIn } from './services'

const folder = 'dist/bench/appPage'
/** Only internal builds have the test IDs by which elements are found here. */
const internal = { BUILD_FLAVOR: 'internal' }

/** Number of components that a press renders. */
interface RenderCount {
  all: number
  /** Those in parts of the page that were there before, and that the press doesn't change. */
  inside: number
}

const id = (name: string) => `[data-testid="test-${name}"]`

/** Dispatches the click directly, because tips for new agents may cover the element. */
const press = (page: Page, selector: string) => page.locator(selector).first().dispatchEvent('click')

/** Counts the components that `act` renders until the page is idle. */
async function count(page: Page, unchanged: string, act: () => Promise<unknown>): Promise<RenderCount> {
  await page.evaluate('waitUntilIdle()')
  await page.evaluate(`startCount(${JSON.stringify(unchanged)})`)
  await act()
  return page.evaluate<RenderCount>('endCount()')
}

const listingCards = '[data-testid^="test-listing-card-2"]'
/** Opening the first lead marks it as read, so only the other cards are expected not to change. */
const [openedLead, ...otherLeads] = [0, 1, 2, 3].map(index => id(`lead-card-${index}`)) as [string, ...string[]]

async function countInLists(page: Page) {
  const openTab = (name: string) => page.getByRole('tab', { name }).dispatchEvent('click')
  await openTab('Listings')
  await page.locator(listingCards).first().waitFor()
  await page.evaluate('waitUntilIdle()')
  await openTab('Home')
  const back = await count(page, listingCards, () => openTab('Listings'))
  const insights = await count(page, listingCards, async () => {
    await press(page, id('listing-performance-button'))
    await page.locator('[data-testid="lpi-plot"] svg').waitFor()
  })
  await page.reload()
  await openTab('Leads')
  await page.locator(openedLead).first().waitFor()
  const lead = await count(page, otherLeads.join(), async () => {
    await press(page, openedLead)
    await page.locator(id('lead-details-name')).waitFor()
  })
  return { back, insights, lead }
}

/** Fills in a new listing up to the unit details, and counts what Next renders. */
async function countNext(page: Page) {
  const next = () => page.locator(id('footer-primary-button')).last().click()
  await press(page, id('home-create-listing'))
  await page.getByText('Residential').click()
  await page.getByText('For sale', { exact: true }).click()
  await page.locator(id('available-now')).click()
  await next()
  await page.locator(id('location-search-open')).click()
  await page.locator(id('location-search-text')).fill('Marlowe Quays')
  await page.locator('[data-testid^="test-location-search-result"]').click()
  await page.locator(id('property-unit-type-option-CORNER')).click()
  await next()
  await page.locator(id('bedrooms-stepper-plus-button')).click({ clickCount: 3 })
  await page.locator(id('bathrooms-stepper-plus-button')).click()
  await page.locator(id('floor-size-input-input')).fill('980')
  await page.getByText('Partially furnished', { exact: true }).click()
  return count(page, '[data-testid$="-stepper"], [data-testid$="-input"]', async () => {
    await next()
    await page.locator(id('price-input-input')).waitFor()
  })
}

/** Counts the components that common presses render in the app itself. */
export async function countPresses() {
  await buildMarket('singapore', folder, { ...internal, SANDBOX_URL: sandboxUrl, ENTRY: 'bench/appPage' })
  const [app, services] = [await serveFiles(folder), await serveSandbox()]
  try {
    return await withBrowser(async browser => {
      const page = await newPage(browser)
      await page.goto(app.url)
      await signIn(page)
      const next = await countNext(page)
      await page.goto(app.url)
      return { next, ...(await countInLists(page)) }
    })
  } finally {
    app.close()
    services.close()
  }
}
