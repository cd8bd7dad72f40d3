/*
 * Fills in the location step of a new listing, once from a project found by search and once by
 * hand, and then repeats a request that failed. The first step has to be completed before, since
 * it leads to the location. The fields of an address differ by market, so the manual part
 * branches, and the floor size on the next step shows that the location was accepted.
 */
import type { Page } from '@playwright/test'
import type { Market } from '../fixtures'
import { expect, test } from './fixtures'

/**
 * Earlier steps stay in the page below the current one, so the last button is the one that can be
 * pressed.
 */
const pressNext = (page: Page) => page.getByTestId('test-footer-primary-button').last().click()

/** Selects a home for sale in the first step. */
async function openLocation(page: Page, isThai: boolean) {
  await page.getByText(isThai ? 'ที่อยู่อาศัย' : 'Residential').click()
  // The short text is also part of longer ones, so it has to match exactly.
  await page.getByText(isThai ? 'ขาย' : 'For sale', { exact: true }).click()
  await page.getByTestId('test-available-now').click()
  await pressNext(page)
}

/**
 * Works for fields whose options have loaded, and whose test IDs follow this naming.
 */
const choose = async (page: Page, field: string, option: string) => {
  await page.getByTestId(`test-${field}-input`).click()
  await page.getByTestId(`test-${field}-option-${option}`).click()
}

/**
 * The type demands a project for each market, so adding a market without one fails the type check.
 */
const projects: Record<Market, string> = {
  singapore: 'Marlowe Quays',
  malaysia: 'Kiara Cempaka',
  thailand: 'Lumphini Arden',
  sembrio: 'Kiara Cempaka'
}

for (const [market, project] of Object.entries(projects) as [Market, string][]) {
  test(`in ${market} a project is picked, and then an address typed by hand`, async ({ openFeature }) => {
    const isThai = market === 'thailand'
    const page = await openFeature(market, 'ListingCreation')
    await openLocation(page, isThai)

    await page.getByTestId('test-location-search-open').click()
    await page.getByTestId('test-location-search-text').fill(project)
    // The click requires exactly one result. A project name that matched several would fail here.
    await page.getByTestId(/^test-location-search-result/).click()
    await page.getByTestId('test-property-unit-type-option-CORNER').click()
    await pressNext(page)
    await expect(page.getByTestId('test-floor-size-label')).toBeVisible()
    // Returns from the next step, so the manual address replaces a project that was already
    // accepted.
    await page.getByTestId('test-footer-secondary-button').last().click()

    await page.getByTestId('test-location-search-open').click()
    await page.getByTestId('test-location-search-text').fill('Elm House (North)')
    await page.getByTestId('test-location-search-manual-entry-link').click()
    // The search text is carried over as the name, including its brackets.
    await expect(page.getByTestId('test-property-name-input')).toHaveValue('Elm House (North)')
    await page.getByTestId('test-property-type-option-L').click()
    await page
      .getByTestId(isThai ? 'test-property-sub-type-option-TOWN' : 'test-property-sub-type-option-TERRA')
      .click()
    await page.getByTestId('test-property-unit-type-option-CORNER').click()
    // Singapore asks for a district, Thailand for a state and a city. The remaining two markets
    // share the Malaysian places, and also ask for a township and a title type.
    if (market === 'singapore') await choose(page, 'district', 'D10')
    else if (isThai) {
      await choose(page, 'state', 'TH10')
      await choose(page, 'city', 'TH1039')
    } else {
      await choose(page, 'state', 'my-kul')
      await choose(page, 'city', 'my-kul-che')
      // Choosing "other" brings up a text field for a township that isn't in the list.
      await choose(page, 'township', 'other')
      await page.getByTestId('test-township-text-input').fill('Taman Elm')
      await page.getByTestId('test-title-type-option-I').click()
    }
    await page.getByTestId('test-tenure-option-F').click()
    await pressNext(page)
    await expect(page.getByTestId('test-floor-size-label')).toBeVisible()
  })
}

test('places that failed to load are requested again', async ({ openFeature, context }) => {
  const page = await openFeature('malaysia', 'ListingCreation')
  await openLocation(page, false)
  await page.getByTestId('test-location-search-open').click()
  await page.getByTestId('test-location-search-text').fill('Elm House (North)')
  await page.getByTestId('test-location-search-manual-entry-link').click()
  await page.getByTestId('test-property-type-option-L').click()

  await context.setOffline(true)
  // The state can still be chosen offline, so its options are there already. The cities depend on
  // it and are requested afterwards, which is what fails.
  await choose(page, 'state', 'my-kul')
  // Doesn't use choose(), because there is no option to press until the retry has succeeded.
  await page.getByTestId('test-city-input').click()
  const retry = page.getByRole('button', { name: 'Try again' })
  await expect(retry).toBeVisible()
  await context.setOffline(false)
  await retry.click()
  // The list is still open after the retry, so the city is pressed without opening the field
  // again.
  await page.getByTestId('test-city-option-my-kul-che').click()
  await choose(page, 'township', 'other')
  // Failing and retrying must not clear what was entered before.
  await expect(page.getByTestId('test-property-name-input')).toHaveValue('Elm House (North)')
})
