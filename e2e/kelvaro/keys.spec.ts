import type { Locator, Page } from '@playwright/test'
import { expect, openAccount, signIn, test } from '../fixtures'
import { english } from '../texts'

/** Goes on from control to control until this one has the focus. */
async function reach(page: Page, control: Locator, key = 'Tab') {
  await expect(control).toBeVisible()
  const hasFocus = () => control.evaluate(element => element === document.activeElement)
  for (let presses = 0; presses < 40; presses++) {
    if (await hasFocus()) return
    await page.keyboard.press(key)
  }
  await expect(control).toBeFocused()
}

test('by keys alone: a listing is found and taken down, a lead is opened and left again', async ({ open, sandbox }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  const press = async (control: Locator, key?: string) => {
    await reach(page, control, key)
    await page.keyboard.press('Enter')
  }

  await press(page.getByRole('tab', { name: english['listings.tab'] }), 'Shift+Tab')
  const cards = page.getByTestId(/^test-listing-card-\d+$/)
  await expect(cards.first()).toBeVisible()
  const id = Number((await cards.nth(2).getAttribute('data-testid'))?.split('-').pop())
  await press(page.getByTestId('test-quick-search'))
  await reach(page, page.getByLabel(english['listings.search_placeholder']))
  await page.keyboard.type(String(id))
  await expect(cards).toHaveCount(1)

  const more = cards.getByTestId('test-listing-card-more')
  await press(more)
  await press(page.getByTestId('test-option-deactivate'))
  // Whoever thinks better of it is where they were.
  await press(page.getByTestId('alert-dialog').getByRole('button', { name: english['listing.card.deactivate.cancel'] }))
  await expect(more).toBeFocused()
  await page.keyboard.press('Enter')
  await press(page.getByTestId('test-option-deactivate'))
  await press(page.getByTestId('alert-dialog').getByRole('button', { name: english['listings.deactivate'] }))
  await expect(cards).toHaveCount(0)
  expect(sandbox.world.listings.get(id)?.status).toBe('EXP')

  await press(page.getByRole('tab', { name: english['leads.tab'] }), 'Shift+Tab')
  const lead = page.getByTestId('test-lead-card-3')
  await press(lead)
  await expect(lead).toBeHidden()
  await press(page.getByRole('button', { name: english['common.back'], exact: true }))
  await expect(lead).toBeFocused()
})

test('a touch just beside the three dots of a listing opens their menu, not the card', async ({ open }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await page.getByRole('tab', { name: english['listings.tab'] }).click()
  const dots = (await page.getByTestId('test-listing-card-more').first().boundingBox())!
  await page.touchscreen.tap(dots.x - 6, dots.y + dots.height / 2)
  await expect(page.getByRole('menuitem', { name: english['listings.deactivate'] })).toBeVisible()
})

test('links open by Enter, as in any page', async ({ page, open }) => {
  await open('singapore')
  await signIn(page, 'agent.sg')
  await openAccount(page)
  await page.getByTestId('test-account-edit-profile').focus()
  await page.keyboard.press('Enter')
  await expect(page.getByText('Featured review')).toBeVisible()
})
