/*
 * Drives the app by keyboard and follows where the focus goes: through search, menus and dialogs,
 * into an opened page and back to the control that opened it. Walks with Tab are capped at 40
 * presses, so a control that can't be reached fails the test instead of looping. One test uses
 * touch instead, for the area around a small button. Sandbox data confirms that a listing was
 * really taken down.
 */
import type { Locator, Page } from '@playwright/test'
import { expect, kelvaroMarkets, openAccount, signIn, test } from '../fixtures'
import { isFocusVisible } from '../isFocusVisible'
import { english } from '../texts'
import { cards, idOf } from './cards'

/** Presses the key until this control has the focus. */
async function moveFocusTo(page: Page, control: Locator, key = 'Tab') {
  await expect(control).toBeVisible()
  const hasFocus = () => control.evaluate(element => element === document.activeElement)
  // The focus is checked before each press, so a control that already has it costs no press. The
  // result of the 40th press is only seen by the assertion after the loop, which also gives a
  // readable failure when the control was never reached.
  for (let presses = 0; presses < 40; presses++) {
    if (await hasFocus()) return
    await page.keyboard.press(key)
  }
  await expect(control).toBeFocused()
}

test('by keys alone: a listing is found and taken down, a lead is opened and left again', async ({ open, sandbox }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  const pressByKey = async (control: Locator, key?: string) => {
    await moveFocusTo(page, control, key)
    await page.keyboard.press('Enter')
  }

  await pressByKey(page.getByRole('tab', { name: english['listings.tab'] }), 'Shift+Tab')
  await expect(cards(page).first()).toBeVisible()
  // The id is read before the search, because the position of the card changes once the list is
  // filtered.
  const id = await idOf(cards(page).nth(2))
  await pressByKey(page.getByTestId('test-quick-search'))
  await moveFocusTo(page, page.getByLabel(english['listings.search_placeholder']))
  await page.keyboard.type(String(id))
  await expect(cards(page)).toHaveCount(1)

  // This locator is looked up anew at each use. It matches a single button only because the search
  // has left one card, and reading the focus of several elements at once would fail.
  const more = cards(page).getByTestId('test-listing-card-more')
  await pressByKey(more)
  await pressByKey(page.getByTestId('test-option-deactivate'))
  // After cancelling, the focus is back on the same button.
  await pressByKey(
    page.getByTestId('alert-dialog').getByRole('button', { name: english['listing.card.deactivate.cancel'] })
  )
  // Enter is pressed without any walk here, so the menu opens again only if the cancelled dialog
  // gave the focus back.
  await expect(more).toBeFocused()
  await page.keyboard.press('Enter')
  await pressByKey(page.getByTestId('test-option-deactivate'))
  await pressByKey(page.getByTestId('alert-dialog').getByRole('button', { name: english['listings.deactivate'] }))
  await expect(cards(page)).toHaveCount(0)
  // The sandbox is read once, without polling, so this has to follow the wait for the card to
  // disappear.
  expect(sandbox.world.listings.get(id)?.status).toBe('EXP')

  await pressByKey(page.getByRole('tab', { name: english['leads.tab'] }), 'Shift+Tab')
  const lead = page.getByTestId('test-lead-card-3')
  await pressByKey(lead)
  await expect(lead).toBeHidden()
  await pressByKey(page.getByRole('button', { name: english['common.back'], exact: true }))
  await expect(lead).toBeFocused()
})

test('a touch just beside the three dots of a listing opens their menu, not the card', async ({ open }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await page.getByRole('tab', { name: english['listings.tab'] }).click()
  const dots = (await page.getByTestId('test-listing-card-more').first().boundingBox())!
  // The tap lands 6 pixels left of the button's box, halfway down: a box at x 340, y 200, 24 high,
  // is tapped at 334, 212. It passes only if the button reacts beyond its own box.
  await page.touchscreen.tap(dots.x - 6, dots.y + dots.height / 2)
  await expect(page.getByRole('menuitem', { name: english['listings.deactivate'] })).toBeVisible()
})

test('links open by Enter, as in any page', async ({ page, open }) => {
  // The result of open isn't needed, since it loads the app into the same page that the test
  // already holds.
  await open('singapore')
  await signIn(page, 'agent.sg')
  await openAccount(page)
  await page.getByTestId('test-account-edit-profile').focus()
  await page.keyboard.press('Enter')
  await expect(page.getByText('Featured review')).toBeVisible()
})

for (const [market, ending, texts] of kelvaroMarkets.slice(0, 2)) {
  test(`the focus is always visible on the way through the home screen: ${market}`, async ({ open }) => {
    const page = await open(market)
    await signIn(page, `agent.${ending}`, texts)
    // The walk starts after the leads have loaded, so that they are among the elements it passes.
    await expect(page.getByTestId('test-home-lead-2')).toBeVisible()
    const photo = page.getByTestId('test-dashboard-avatar')
    const lastTab = page.getByRole('tab').last()
    await photo.focus()
    // Checks the focus after each press, not just at the end. Polling allows for the scrolling
    // that a press can cause. The way back is walked too, as elements then come into view from the
    // other side.
    const expectVisibleFocusUntil = async (key: string, end: Locator) => {
      for (let presses = 0; presses < 40; presses++) {
        if (await end.evaluate(element => element === document.activeElement)) return
        await page.keyboard.press(key)
        // Elements hidden by scrolling come back when they get the focus.
        await expect.poll(() => page.evaluate(isFocusVisible)).toBe(true)
      }
      await expect(end).toBeFocused()
    }
    await expectVisibleFocusUntil('Tab', lastTab)
    await expectVisibleFocusUntil('Shift+Tab', photo)
  })
}

test('opening a page by Enter moves the focus to its heading, and sets the page title', async ({ open }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await expect(page).toHaveTitle(/^Home/)
  await page.getByRole('tab', { name: english['leads.tab'] }).press('Enter')
  await expect(page).toHaveTitle(/^Leads/)
  // Switching tabs leaves the focus on the tab, unlike opening a lead below, which moves it to the
  // heading.
  await expect(page.getByRole('tab', { name: english['leads.tab'] })).toBeFocused()

  const lead = page.getByTestId('test-lead-card-1')
  await lead.press('Enter')
  const heading = page.getByRole('heading').first()
  await expect(heading).toBeFocused()
  await expect(page).toHaveTitle(new RegExp(`^${await heading.textContent()}`))
  await page.getByRole('button', { name: english['common.back'], exact: true }).press('Enter')
  await expect(lead).toBeFocused()
  await expect(page).toHaveTitle(/^Leads/)

  // A field that takes the focus keeps it.
  await page.getByTestId('test-lead-screen-search').press('Enter')
  const field = page.getByTestId('test-lead-search-input')
  await expect(field).toBeFocused()
  await expect(page).toHaveTitle(new RegExp(`^${await page.getByRole('heading').first().textContent()}`))
  await page.keyboard.type('Tan')
  await expect(field).toHaveValue('Tan')
})

test('the Tab key stops once in a group of radios, and the arrows move in it', async ({ open }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await page.getByTestId('test-listing-filter').press('Enter')
  const radios = page.getByRole('radio')
  await expect(radios.first()).toBeVisible()
  await moveFocusTo(page, page.getByRole('radio', { checked: true }))
  await page.keyboard.press('ArrowDown')
  // Combining the two locators gives the radio that has the focus. It isn't checked, so the arrow
  // moves the focus without choosing anything.
  await expect(radios.and(page.locator(':focus'))).not.toBeChecked()
  await page.keyboard.press('Tab')
  // Nothing moves the focus back, even while the screen is new.
  await page.waitForTimeout(500)
  // No radio has the focus any more, so a single Tab was enough to leave the whole group.
  await expect(radios.and(page.locator(':focus'))).toHaveCount(0)
})
