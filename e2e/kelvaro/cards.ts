import type { Page } from '@playwright/test'
import type { Listing } from '../../sandbox/data/types'
import { expect } from '../fixtures'
import { english } from '../texts'

/** Finds this listing in the list of the agent, and opens its card. */
export async function openCard(page: Page, { id }: Pick<Listing, 'id'>, texts = english) {
  const field = page.getByLabel(texts['listings.search_placeholder'])
  // Whoever comes back to a list that was scrolled finds it so, without the tabs.
  if (!(await field.isVisible())) {
    await page.getByRole('tab', { name: texts['listings.tab'] }).click()
    if (!(await field.isVisible())) await page.getByTestId('test-quick-search').click()
  }
  await field.fill(String(id))
  const card = page.getByTestId(`test-listing-card-${id}`)
  await expect(card).toBeVisible()
  const block = card.getByTestId('test-listing-card-promote-block')
  if (!(await block.isVisible())) await card.getByTestId('test-listing-card-expand').click()
  return card
}

/** As if the agent waited for as long as a service may still carry out what it has not answered. */
export const waitTwoMinutes = (page: Page) =>
  page.evaluate(() => {
    const { now } = Date
    Date.now = () => now() + 121_000
  })
