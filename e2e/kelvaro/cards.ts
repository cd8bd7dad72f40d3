import type { Locator, Page } from '@playwright/test'
import type { Listing } from '@sandbox/data/types'
import { expect } from '../fixtures'
import { english } from '../texts'

export const cards = (page: Page) => page.getByTestId(/^test-listing-card-\d+$/)

export const cardOf = (page: Page, id: number) => page.getByTestId(`test-listing-card-${id}`)

const numberIn = (testId: string | null) => Number(testId?.split('-').pop())

export const idOf = async (card: Locator) => numberIn(await card.getAttribute('data-testid'))

/** Returns the listing IDs of all cards, from top to bottom. */
export async function idsOf(page: Page) {
  const ids = await cards(page).evaluateAll(all =>
    all
      .sort((one, other) => one.getBoundingClientRect().top - other.getBoundingClientRect().top)
      .map(each => each.getAttribute('data-testid'))
  )
  return ids.map(numberIn)
}

/** Opens the listings tab, and waits for its first card. */
export async function openListings(page: Page, texts = english) {
  await page.getByRole('tab', { name: texts['listings.tab'] }).click()
  await expect(cards(page).first()).toBeVisible()
}

export async function showStatus(page: Page, status: 'active' | 'draft' | 'past') {
  await page.getByTestId('test-active-filter').click()
  await page.getByTestId(`test-active-filter-modal-${status}`).click()
}

const searchField = (page: Page, texts: typeof english) => page.getByLabel(texts['listings.search_placeholder'])

/** Searches for a listing, so that only its card remains. It must have the selected status. */
export async function findCard(page: Page, { id }: Pick<Listing, 'id'>, texts = english) {
  const field = searchField(page, texts)
  if (!(await field.isVisible())) await page.getByTestId('test-quick-search').click()
  await field.fill(String(id))
  const card = cardOf(page, id)
  await expect(card).toBeVisible()
  await expect(cards(page)).toHaveCount(1)
  return card
}

/** Chooses an action from the menu of a card. */
export async function chooseAction(card: Locator, name: string) {
  await card.getByTestId('test-listing-card-more').click()
  await card.page().getByTestId(`test-option-${name}`).click()
}

/** Finds a listing in the agent's list, and expands its card. */
export async function openCard(page: Page, listing: Pick<Listing, 'id'>, texts = english) {
  // A scrolled list has no tabs when the agent comes back to it, so don't press them.
  if (!(await searchField(page, texts).isVisible())) {
    await page.getByRole('tab', { name: texts['listings.tab'] }).click()
  }
  const card = await findCard(page, listing, texts)
  const block = card.getByTestId('test-listing-card-promote-block')
  if (!(await block.isVisible())) await card.getByTestId('test-listing-card-expand').click()
  return card
}

/** Moves the clock on by as long as the service may still carry out an unanswered request. */
export const waitTwoMinutes = (page: Page) =>
  page.evaluate(() => {
    const { now } = Date
    Date.now = () => now() + 121_000
  })
