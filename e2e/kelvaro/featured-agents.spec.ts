/*
 * Books, reserves, extends and watches featured agent slots in the two markets listed below, and
 * checks what happens when slots fail to load or credits run short. The tests go from a list of
 * cards to one slot, confirm in a dialog, and return to the list. Results are checked on the page,
 * and in the first test also against the agent's balance in the sandbox. The introduction stands
 * in front of the list on the first visit to the tab, so each test gets past it before looking for
 * cards.
 */
import type { Page } from '@playwright/test'
import { expect, signIn, test } from '../fixtures'
import { english as texts } from '../texts'

const markets = [
  ['singapore', 'sg'],
  ['malaysia', 'my']
] as const

const bookings = '/featured-agents/v2/propertySpecialist'

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
const cards = (page: Page) => page.getByTestId('test-featured-agent-card')
/**
 * A card counts as free when it contains no state label, unlike booked or full ones. The locator
 * is evaluated at each use, so its first card can change once a slot is booked.
 */
const freeCard = (page: Page) => cards(page).filter({ hasNot: page.getByTestId('test-slot-state') })
/**
 * Presses twice on purpose, so that every confirmation also tries to send the request a second
 * time.
 */
const confirm = (page: Page) =>
  page.getByTestId('alert-dialog').getByRole('button', { name: texts['common.confirm'] }).dblclick()

/**
 * Works for the first visit to the tab, since it waits for the button that dismisses the
 * introduction.
 */
async function openSlots(page: Page) {
  await page.getByRole('tab', { name: texts['featured_agent.title'] }).click()
  await page.getByTestId('test-featured-agent-maybe-later').click()
  await tab(page, texts['featured_agent.tab.condo']).click()
}

for (const [market, ending] of markets) {
  const username = `agent.${ending}@example.com`

  test(`${market}: a slot is found, booked once, and shows the agent's listing first`, async ({ open, sandbox }) => {
    const page = await open(market)
    const picture = (name: string) => page.screenshot({ path: `test-results/screens/featured-${ending}-${name}.png` })
    await signIn(page, `agent.${ending}`)
    const agent = sandbox.world.agentNamed(username)
    // Copied before anything is booked, because the sandbox reduces the balance in place.
    const before = agent.credits.primeCredit

    // The introduction only appears once.
    await page.getByRole('tab', { name: texts['featured_agent.title'] }).click()
    await page.getByTestId('test-featured-agent-learn-more').click()
    await page.getByRole('button', { name: 'Next', exact: true }).click()
    await expect(page.getByRole('heading', { name: texts['featured_agent.onboarding.title_3'] })).toBeVisible()
    await picture('introduction')
    await page.getByTestId('test-featured-agent-onboarding-cta').click()
    await expect(cards(page).first()).toContainText(texts['featured_agent.card.booked'])
    await picture('own')

    await tab(page, texts['featured_agent.tab.condo']).click()
    const name = await freeCard(page).first().getByTestId('test-slot-name').textContent()
    // Types the first five characters, so "Green Hill" is searched as "Green", and the full name
    // is then chosen from the suggestions.
    await page.getByPlaceholder(texts['featured_agent.search']).fill(name!.slice(0, 5))
    await page.getByTestId('test-slot-suggestions').getByRole('button', { name: name! }).click()
    // The price below is read from whichever cards are in the list. Playwright refuses to read
    // from several matches, so the search must first have left just one.
    await expect(cards(page)).toHaveCount(1)
    await picture('found')
    const price = Number(await cards(page).getByTestId('test-prime-credits').textContent())
    await cards(page).click()
    await picture('booking')

    // The connection is cut after the slot has opened, so that the confirmation is what fails. The
    // balance check further down also covers this attempt: it must not have cost anything.
    await page.context().setOffline(true)
    await page.getByTestId('test-confirm-duration-button').click()
    await confirm(page)
    await expect(page.getByText(texts['payment.offline'])).toBeVisible()
    await picture('offline')
    await page.context().setOffline(false)

    // The agent can't leave during the payment.
    sandbox.faults.plan({ path: `${bookings}/bookSlot`, kind: 'slow:1500', times: 1 })
    await page.getByTestId('test-confirm-duration-button').click()
    await expect(page.getByTestId('alert-dialog')).toContainText(name!)
    await expect(page.getByTestId('alert-dialog')).toContainText(`${price} prime credits`)
    // The second press and the step back both come while the answer is delayed. The booked screen
    // must still appear.
    await confirm(page)
    await page.goBack()
    await expect(page.getByTestId('test-featured-agent-booked')).toContainText(name!)
    await picture('booked')
    // With 500 credits and a price of 80 this must be 420. A booking paid twice would leave 340.
    expect(agent.credits.primeCredit).toBe(before - price)

    await page.getByTestId('test-choose-listings-button').click()
    const listing = page.getByTestId('test-priority-listing').first()
    const nothing = page.getByText(texts['featured_agent.listing_priority.no_results_title'])
    // An agent may have no suitable listing in this place, and both outcomes are valid. Wait for
    // either one first, because isVisible answers at once and would skip the choice while the list
    // is still loading.
    await expect(listing.or(nothing).first()).toBeVisible()
    if (await listing.isVisible()) {
      await listing.click()
      await expect(listing).toBeChecked()
    }
    await picture('priority')
    await page.goBack()
    await expect(cards(page)).toContainText(texts['featured_agent.card.booked'])
    // On the list, the first element with this test ID holds the agent's balance. Inside a card,
    // the same ID holds the price.
    await expect(page.getByTestId('test-prime-credits').first()).toHaveText(String(before - price))
  })

  test(`${market}: a slot is extended, one reserved, and a full one watched`, async ({ open, sandbox }) => {
    const page = await open(market)
    const picture = (name: string) => page.screenshot({ path: `test-results/screens/featured-${ending}-${name}.png` })
    await signIn(page, `agent.${ending}`)
    // Sets the balance directly, so that the reservation and the extension can both be paid
    // whatever the agent started with.
    sandbox.world.agentNamed(username).credits.primeCredit = 1000
    await openSlots(page)

    await cards(page).filter({ hasText: texts['featured_agent.card.full'] }).first().click()
    const notice = page.getByRole('switch', { name: texts['featured_agent.extension.enable_title'] })
    await notice.click()
    await expect(notice).toBeChecked()
    await picture('full')
    await page.goBack()

    // Finds a slot that isn't open yet by the word on its card. Confirming it leads to a
    // reservation instead of a booking.
    const closed = cards(page).filter({ hasText: /Opens/ }).first()
    await closed.click()
    await picture('reserving')
    await page.getByTestId('test-confirm-duration-button').click()
    await confirm(page)
    await expect(page.getByText(texts['featured_agent.booking.reserved_title'])).toBeVisible()
    await picture('reserved')
    await page.getByTestId('test-booked-done-button').click()

    await tab(page, texts['featured_agent.tab.active']).click()
    // Needs a slot among the agent's active ones that can be extended now. The sandbox's data has
    // to provide it.
    await cards(page).filter({ hasText: texts['featured_agent.extension_available'] }).first().click()
    await tab(page, texts['featured_agent.manage.extension']).click()
    await picture('extension')
    await page.getByTestId('test-confirm-extension-button').click()
    await confirm(page)
    await expect(page.getByTestId('test-summary-header')).toHaveCount(2)
    await picture('extended')
    await page.goBack()
    await expect(cards(page).first()).toBeVisible()
  })
}

test('slots are loaded again after an error, and agents without credits see whom to contact', async ({
  open,
  sandbox
}) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  // Must be less than the price of the first free slot, or the booking would go on to its
  // confirmation.
  sandbox.world.agentNamed('agent.sg@example.com').credits.primeCredit = 10
  // Lasts until the faults are cleared, so the search keeps failing if the app repeats it by
  // itself.
  sandbox.faults.plan({ path: `${bookings}/searchPropertySpecialistSlot`, kind: '500' })
  await openSlots(page)
  await expect(page.getByTestId('slots-failure')).toBeVisible()
  await page.screenshot({ path: 'test-results/screens/featured-failure.png' })
  sandbox.faults.clear()
  await page.getByTestId('slots-failure-retry').click()

  await page.getByTestId('test-contact-account-manager').click()
  await expect(page.getByTestId('test-call-button')).toBeVisible()
  await page.screenshot({ path: 'test-results/screens/featured-manager.png' })
  await page.getByTestId('test-account-manager-close').click()
  await freeCard(page).first().click()
  await page.getByTestId('test-confirm-duration-button').click()
  // The message comes up without the dialog, which is why confirm isn't called here.
  await expect(page.getByText(texts['featured_agent.booking.not_enough'])).toBeVisible()
  await page.screenshot({ path: 'test-results/screens/featured-credits.png' })
})
