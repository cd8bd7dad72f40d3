/*
 * Checks the values shown for single units and whole projects against the sandbox's own data, so
 * the expected prices are computed and not written down. The helpers follow the agent's path:
 * `openTools` signs in, `search` picks a home or project, and `choose` fills in the form and opens
 * the values. Each later search starts from the tools, so a test has to go back by the right
 * number of screens first. The last test plans failing, offline and slow requests to check retries
 * and responses that come too late.
 */
import type { Page } from '@playwright/test'
import type { World } from '@sandbox/data/World'
import { transactionRecords } from '@sandbox/insights/transactionRecords'
import { similarListings, unitValuation } from '@sandbox/insights/valuations'
import { expect, signIn, test } from '../fixtures'
import { english } from '../texts'

test.slow()

/**
 * Mirrors how the app shortens prices: 85,000 becomes "S$ 85,000", 850,400 becomes "S$ 850K" and
 * 1,234,500 becomes "S$ 1.23M".
 */
const priceText = (price: number) =>
  price < 100_000
    ? `S$ ${price.toLocaleString('en')}`
    : `S$ ${price < 1_000_000 ? `${Math.round(price / 1000)}K` : `${(price / 1_000_000).toFixed(2)}M`}`

/**
 * A filter names just the fields that matter, and a record must strictly equal each of them. A
 * field passed as undefined is compared too, so it matches only records without a value there. If
 * nothing matches, the lookup gives undefined in spite of its type.
 */
type TransactionFilter = Partial<ReturnType<typeof transactionRecords>[number]>

/** Returns the latest transaction of such homes in the register. */
const latestTransaction = (world: World, filter: TransactionFilter) =>
  transactionRecords(world).find(record =>
    Object.entries(filter).every(([name, value]) => record[name as keyof TransactionFilter] === value)
  )!

async function openTools(page: Page) {
  await signIn(page, 'agent.sg')
  await page.getByRole('tab', { name: english['tools.title'] }).click()
}

async function search(page: Page, tool: 'unit' | 'project', name: string) {
  await page.getByRole('button', { name: english[`tools.${tool}-insights.title`] }).click()
  await page.getByTestId('test-unit-insights-search-input').fill(name)
  await page.getByTestId('test-unit-insights-suggestion').first().click()
}

/** Selects these options, or the first option for a part without a value. */
async function choose(page: Page, parts: Record<string, string | undefined>) {
  // A locator is evaluated again at each use, so this one stands for whichever list of options is
  // open at the time.
  const values = page.getByRole('radio')
  // Parts are filled in the order in which the caller wrote them, so a part that depends on
  // another has to come after it, as the stack comes after the floor.
  for (const [part, name] of Object.entries(parts)) {
    await page.getByTestId(`test-unit-${part}`).press('Enter')
    // Without `exact`, a name such as "5" would also match "15", and the click would fail on
    // several matches.
    await (name ? page.getByRole('radio', { name, exact: true }) : values.first()).click()
    // Wait until the list has closed, because the next one may have the same options.
    await expect(values).toHaveCount(0)
  }
  await page.getByTestId('test-view-unit-insights').click()
}

const goBack = async (page: Page, times: number) => {
  for (let i = 0; i < times; i++) await page.goBack()
}

/**
 * Row 0 is the header, so `nth(1)` is the first transaction and a count includes one extra row.
 */
const rows = (page: Page) => page.getByRole('table').getByRole('row')
const nothingSold = english['unit_insights.pricing.past_transactions.error_message']
const noListings = english['unit_insights.similar_units.on_the_market.none']
const noEstimate = english['unit_insights.pricing.valuation_estimate.error_message']
const tryAgain = english['unit_insights.card.try_again']

test('the values of a flat and a condominium unit', async ({ open, sandbox: { world } }) => {
  const page = await open('singapore')
  await openTools(page)
  const unit = page.getByTestId('test-unit-details')
  const flat = { block: '868B', storey: '04 TO 06', flatTypeName: '5 ROOM' }
  // Each entry holds the project, the options to choose in the form and the fields to look up in
  // the register. The two differ for the flat, whose block is called `buildingNumber` in the
  // register.
  const units = [
    ['Tampines GreenTerrace', flat, { buildingNumber: '868B', storey: '04 TO 06', flatTypeName: '5 ROOM' }],
    ['Valley Meridian', { floor: '15', stack: '06' }, { floor: '15', stack: '06' }]
  ] as const
  for (const [projectName, parts, filter] of units) {
    const sale = latestTransaction(world, { type: 'SALE', projectName, ...filter })
    // The defaults only satisfy the types of optional fields.
    const { propertyIdOssel: projectId, areaSqft = 0, bedrooms, transactedPrice = 0 } = sale
    const { valuation_info } = unitValuation(world, { projectId, property_area_sqft: areaSqft, bedrooms })
    const [offer] = similarListings(world, { projectId, listingType: 'SALE', bedrooms }).listings
    await search(page, 'unit', projectName)
    await choose(page, parts)
    await expect(rows(page).nth(1)).toContainText(priceText(transactedPrice))
    await expect(unit).toContainText(priceText(valuation_info!.current_proxyprice_range_lower_limit))
    await expect(unit.getByText(`Similar homes near ${projectName} went for`)).toBeVisible()
    // The sandbox may have no similar home for sale, in which case the section has to say so.
    await expect(page.getByTestId('test-similar-units-section')).toContainText(
      offer ? priceText(offer.askingPrice!) : noListings
    )

    await unit.getByRole('button', { name: /Median Price/ }).click()
    await expect(page.getByTestId('test-past-transactions-graph')).toContainText('Median Price in the last 5 years')
    await page.goBack()
    await page.getByTestId('test-similar-units-view-all-button').click()
    await expect(page.getByTestId('test-similar-transaction').first()).toBeVisible()
    await page.goBack()
    await expect(unit).toBeVisible()
    // Leads from the values over the form and the search back to the tools, where the next round
    // begins.
    await goBack(page, 3)
  }
})

test('prices and rents in a project, by type of home', async ({ open, sandbox: { world } }) => {
  const page = await open('singapore')
  await openTools(page)
  const projectName = 'Tampines Lakelet'
  // The same locator serves for every filter below, because it looks up the current first row each
  // time.
  const first = rows(page).nth(1)
  const priceOf = (type: 'SALE' | 'RENT', bedrooms: number) =>
    priceText(latestTransaction(world, { type, projectName, bedrooms }).transactedPrice!)
  await search(page, 'project', projectName)
  await expect(first).toContainText(priceOf('SALE', 1))

  await page.getByTestId('test-project-unit-type').click()
  await page.getByRole('checkbox', { name: 'All 3-Beds' }).click()
  await expect(first).toContainText(priceOf('SALE', 3))
  const estimate = page.getByText(english['project_insights.pricing.valuation_estimate.title'])
  await expect(estimate).toBeVisible()

  // The first request returns a hundred transactions.
  const more = page.getByTestId('test-more-transactions')
  for (let i = 0; i < 10; i++) await more.click()
  // 105 is more than the first request returns, so the presses must also have fetched a second
  // batch. The 1 is the header.
  await expect(rows(page)).toHaveCount(1 + 105)

  await page.getByTestId('test-project-intent').click()
  await page.getByRole('radio', { name: 'Rent' }).click()
  // The expected rent is that of a home with one bedroom, although homes with three were selected
  // for sales.
  await expect(first).toContainText(priceOf('RENT', 1))
  await expect(estimate).toBeHidden()

  // Nothing was ever sold in this project. The next project starts with sales again.
  await page.getByTestId('test-project-intent').click()
  await page.getByRole('radio', { name: 'Sale' }).click()
  await goBack(page, 2)
  await search(page, 'project', 'Newton Sterling')
  await expect(page.getByTestId('test-project-intent')).toHaveText('Rent')
  await goBack(page, 2)
  await search(page, 'project', projectName)
  await expect(page.getByTestId('test-project-intent')).toHaveText('Sale')
})

test('units one after the other, when requests fail or take long', async ({ open, sandbox: { world, faults } }) => {
  const page = await open('singapore')
  await openTools(page)
  const unit = page.getByTestId('test-unit-details')
  const sale = latestTransaction(world, { type: 'SALE', projectName: 'Valley Meridian', floor: '15', stack: '06' })
  // No `times` is given, so these faults last until `faults.clear()`. Both paths are needed
  // because the screen combines transactions with insights.
  const plan = (kind: string) => {
    for (const path of ['/transactions', '/agent-insights']) faults.plan({ path, kind })
  }
  const expectAll = async () => {
    await expect(rows(page).nth(1)).toContainText(priceText(sale.transactedPrice!))
    await expect(unit.getByText(/Similar homes near/)).toBeVisible()
    // Visible results aren't enough: a leftover retry button would mean that some part is still
    // missing.
    await expect(unit.getByRole('button', { name: tryAgain })).toHaveCount(0)
  }
  await search(page, 'unit', 'Valley Meridian')
  // By then, the form has requested the homes.
  await expect(page.getByTestId('test-unit-floor')).toBeVisible()

  // One press retries everything that has failed.
  plan('503')
  await choose(page, { floor: '15', stack: '06' })
  await expect(page.getByTestId('test-try-again')).toBeVisible()
  faults.clear()
  await page.getByTestId('test-try-again').click()
  await expectAll()

  await page.goBack()
  plan('offline')
  // With no parts given, this only presses the button, so the form must still hold floor 15 and
  // stack 06.
  await choose(page, {})
  await expect(page.getByTestId('test-try-again')).toBeVisible()
  await page.goBack()
  // A failure must not look like an empty result.
  await expect(unit.getByRole('button', { name: tryAgain })).toHaveCount(6)
  await expect(unit.getByText(nothingSold)).toHaveCount(0)
  faults.clear()
  await unit.getByRole('button', { name: tryAgain }).first().click()
  await expectAll()

  // These responses arrive after the agent has gone on to the next unit.
  await page.goBack()
  plan('slow:1500')
  await choose(page, {})
  await expect(unit).toBeVisible()
  await page.goBack()
  // Only the stack changes, while floor 15 stays selected. Nothing was sold in this unit, so a row
  // or an area from stack 06 could only come from the earlier responses.
  await choose(page, { stack: '05' })
  await expect(unit.getByText(nothingSold).first()).toBeVisible()
  await expect(rows(page)).toHaveCount(0)
  await expect(unit.getByText(`${sale.areaSqft} sqft`)).toHaveCount(0)

  await goBack(page, 3)
  await search(page, 'unit', 'Newton Sterling')
  // Undefined selects the first option of each list, since any unit of this project will do.
  await choose(page, { floor: undefined, stack: undefined })
  // The slow responses planned above are still in force, which keeps the loaders on screen long
  // enough to be seen.
  await expect(unit.getByTestId('card-content-loader').first()).toBeVisible()
  await expect(unit).not.toContainText('S$')
  await expect(unit).not.toContainText('Meridian')
  await expect(unit.getByText(noEstimate)).toBeVisible()
  // The same check as before, repeated because the first one ran while the values were still
  // loading. Now the estimate has been answered, and late data of the former unit must not have
  // slipped in.
  await expect(unit).not.toContainText('Meridian')
})
