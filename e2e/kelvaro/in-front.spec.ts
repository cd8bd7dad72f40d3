/*
 * Checks on a touch screen that nothing gets between the agent and the control in front. The first
 * test goes offline at three places, a performance page, a bottom sheet and a form, and probes the
 * controls there with trial clicks, which press nothing. The second taps one spot twice while a
 * layer closes, then looks for signs that the second tap reached what was underneath.
 */
import type { Locator, Page } from '@playwright/test'
import { expect, signIn, test } from '../fixtures'
import { english } from '../texts'

/** Fails if something covers the control. */
const expectClickable = (control: Locator) => control.click({ trial: true, timeout: 15_000 })

/**
 * The spot is measured once and tapped by coordinates, so the second tap lands there even if the
 * control has gone by then. A tap through the locator would look for the control again instead. A
 * box at x 20, y 700, sized 350 by 48, gives the spot 195, 724.
 */
async function pressTwice(page: Page, control: Locator) {
  // Wait until the control's layer has stopped moving.
  await control.click({ trial: true })
  const box = (await control.boundingBox())!
  const place = [box.x + box.width / 2, box.y + box.height / 2] as const
  await page.touchscreen.tap(...place)
  await page.waitForTimeout(100)
  await page.touchscreen.tap(...place)
}

for (const [width, height] of [
  [390, 844],
  [320, 568]
] as const) {
  test.describe(`on a phone ${width} wide`, () => {
    test.use({ viewport: { width, height } })

    test('the offline notice never covers the buttons in front', async ({ open, context }) => {
      const page = await open('singapore')
      await signIn(page, 'agent.sg')
      const notice = page.getByTestId('test-netinfo-snackbar')
      const expectClickableOffline = async (...controls: Locator[]) => {
        await context.setOffline(true)
        // The notice must be visible both before and after the trial clicks, otherwise they would
        // prove nothing about it. The connection comes back at the end because the next steps go
        // on using the app.
        await expect(notice).toBeVisible()
        for (const control of controls) await expectClickable(control)
        await expect(notice).toBeVisible()
        await context.setOffline(false)
      }
      await page.getByTestId('test-listing-performance').click()
      await expect(page.getByTestId('performance-listing').first()).toBeVisible()
      await expectClickableOffline(page.getByTestId('performance-export-button'))
      await page.goBack()

      await page.getByRole('tab', { name: english['leads.tab'] }).click()
      await page.getByTestId('test-leads').getByTestId('test-lead-card-contact-0').click()
      const close = page.getByTestId('test-bottom-modal-close-icon')
      await expectClickableOffline(page.getByTestId('test-contact-action-Call'), close)
      await close.click()

      await page.getByRole('tab', { name: 'Home' }).click()
      await page.getByTestId('test-home-create-listing').click()
      // The last field moves out from under the notice.
      const reference = page.getByTestId('test-reference-number-input')
      await reference.fill('A-7')
      await expectClickableOffline(page.getByTestId('test-footer-primary-button').last(), reference)
    })
  })
}

test('the second of two quick presses hits nothing below a layer that closes', async ({ open }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await page.getByRole('tab', { name: english['leads.tab'] }).click()
  await page.getByTestId('test-filter-button').click()
  await page.getByTestId('test-lead-filter-lead-quality-WARM').click()
  // The tabs are below this button.
  await pressTwice(page, page.getByTestId('test-filter-apply-button'))
  await expect(page.getByTestId('test-filter-button')).toBeVisible()
  // A second tap that fell through to the tabs could have selected another one.
  await expect(page.getByRole('tab', { name: english['leads.tab'] })).toHaveAttribute('aria-selected', 'true')

  await page.getByRole('tab', { name: 'Home' }).click()
  await page.getByTestId('test-home-create-listing').click()
  await page.getByText('Residential').click()
  await page.getByText('For sale', { exact: true }).click()
  await page.getByTestId('test-available-now').click()
  await pressTwice(page, page.getByTestId('test-footer-primary-button').last())
  await expect(page.getByTestId('test-location-search-open')).toBeVisible()
  // A count of zero passes at once, so an alert gets time to appear first.
  await page.waitForTimeout(500)
  await expect(page.getByRole('alert')).toHaveCount(0)
})
