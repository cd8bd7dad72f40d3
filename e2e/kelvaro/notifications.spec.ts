/*
 * Drives the notification list in a browser, with the sandbox as its server. The long test runs
 * once per market and the short one covers a start without a connection. Rows are found by a piece
 * of their visible text, so the tests depend on the notifications in the sandbox data. Steps build
 * on one another: the badge starts at 2, and reading a notification lowers what later steps may
 * expect. A fault is planned just before the action that should meet it.
 */
import type { Locator, Page } from '@playwright/test'
import { expect, signIn, test } from '../fixtures'
import { english, thai } from '../texts'

const picture = (page: Page, name: string) =>
  page.screenshot({ path: `test-results/screens/notifications-${name}.png` })
const badge = (page: Page) => page.getByTestId('notification-dash').getByTestId('badge-count')
const row = (page: Page, text: string) =>
  page
    .getByTestId('test-notification-list')
    .getByTestId(/^test-notification-row-/)
    .filter({ hasText: text })

/** Swipes across the row. */
async function swipe(page: Page, target: Locator, distance: number) {
  // The box is measured in the viewport and nothing is scrolled here, so the row must already be
  // visible. A row that isn't rendered has no box, and the swipe fails at once.
  const { x, y, width, height } = (await target.boundingBox())!
  // Raw touch events need the DevTools protocol, which ties this helper to Chromium.
  const browser = await page.context().newCDPSession(page)
  // Without dx the list of points is empty, as the protocol demands for touchEnd; start and move
  // need a point.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', dx?: number) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: dx === undefined ? [] : [{ x: x + width / 2 + dx, y: y + height / 2 }]
    })
  await touch('touchStart', 0)
  // Eight small moves make it a drag instead of a jump: for 150 the finger is at 18.75, 37.5 and
  // so on up to 150 pixels from the middle of the row.
  for (let step = 1; step <= 8; step++) await touch('touchMove', (distance * step) / 8)
  await touch('touchEnd')
}

for (const [market, ending, texts] of [
  ['singapore', 'sg', english],
  ['thailand', 'th', thai]
] as const) {
  test(`${market}: notifications are read and deleted by swiping and from their sheet, and the bell counts`, async ({
    open,
    sandbox
  }) => {
    const page = await open(market)
    await signIn(page, `agent.${ending}`, texts)
    await expect(badge(page)).toHaveText('2')
    await page.getByTestId('notification-icon').click()

    const tips = page.getByTestId('notification-onboarding')
    await expect(tips.getByText(texts['notifications.onboarding.read'])).toBeVisible()
    await picture(page, `${ending}-tip-1`)
    await tips.getByRole('button', { name: texts['common.next'] }).click()
    // Only the picture needs this pause, because the click after it waits for its button by
    // itself.
    await page.waitForTimeout(400)
    await picture(page, `${ending}-tip-2`)
    await tips.getByRole('button', { name: texts['common.done'] }).click()
    await expect(tips).toBeHidden()

    const [important, leads, photos] =
      ending === 'sg'
        ? ['Three listings end', 'Buyers answer', 'Show every room']
        : ['ประกาศ 3 รายการ', 'ผู้ซื้อชอบ', 'โชว์ให้ครบ']
    await picture(page, `${ending}-list`)
    // The narrow size stays for the rest of the test, so the swipes and sheets below are tried at
    // 320 pixels.
    await page.setViewportSize({ width: 320, height: 640 })
    await picture(page, `${ending}-narrow`)

    await swipe(page, row(page, leads), 150)
    await expect(row(page, leads).getByTestId('test-notification-unread')).toBeHidden()
    await expect(badge(page)).toHaveText('1')
    await expect(page.getByText(texts['notifications.read'], { exact: true })).toBeHidden()
    // Nothing is deleted without a connection.
    sandbox.faults.plan({ path: '/messaging', kind: 'offline', times: 1 })
    // The planned fault is used up by this swipe, so the same swipe below succeeds and removes the
    // row.
    await swipe(page, row(page, leads), -150)
    await expect(page.getByText(texts['notifications.not_saved'])).toBeVisible()
    // A row that had slid out at the side would still be in the document, so its place on the
    // screen is checked.
    await expect(row(page, leads)).toBeInViewport()
    await expect(page.getByText(texts['notifications.delete'], { exact: true })).toBeHidden()
    await swipe(page, row(page, leads), -150)
    await expect(row(page, leads)).toHaveCount(0)

    // The keyboard works, too.
    const options = (text: string) => row(page, text).getByTestId('test-notification-options')
    await options(important).focus()
    await page.keyboard.press('Enter')
    await expect(page.getByTestId('test-notification-action-delete')).toBeVisible()
    await page.waitForTimeout(400)
    await picture(page, `${ending}-actions`)
    await page.getByTestId('test-notification-action-read').focus()
    await page.keyboard.press('Enter')
    // Reading the last unread notification takes the count from 1 to 0, and then there is no badge
    // at all instead of one with "0".
    await expect(badge(page)).toHaveCount(0)
    await expect(page.getByTestId('test-notification-action-read')).toBeHidden()
    await options(photos).focus()
    await page.keyboard.press('Enter')
    // The first 2 on the badge stood for the other two notifications, so this one is already read
    // and its sheet has no such action.
    await expect(page.getByTestId('test-notification-action-read')).toBeHidden()
    await page.getByTestId('test-notification-action-delete').focus()
    await page.keyboard.press('Enter')
    await expect(row(page, photos)).toHaveCount(0)

    await row(page, important).getByTestId('test-notification-open').click()
    await page.waitForTimeout(400)
    await picture(page, `${ending}-open`)
    await page.getByTestId('test-notification-bottom-sheet-cta').click()
    await expect(page.getByRole('tab', { name: texts['listings.tab'], selected: true })).toBeVisible()
  })
}

test('offline, the last notifications are shown; the filter says when there are no unread ones', async ({
  open,
  sandbox
}) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  // The count proves that the notifications have been loaded once, which the start without a
  // connection relies on.
  await expect(badge(page)).toHaveText('2')
  // With no limit on the number of times, the fault outlasts the reload and holds until it is
  // cleared.
  sandbox.faults.plan({ path: '/messaging', kind: 'offline' })
  await page.reload()
  await page.getByTestId('notification-icon').click()
  await page.getByRole('button', { name: english['common.next'] }).click()
  await page.getByRole('button', { name: english['common.done'] }).click()
  await expect(row(page, 'Buyers answer')).toBeVisible()

  sandbox.faults.clear()
  for (const text of ['Buyers answer', 'Three listings end']) {
    await row(page, text).getByTestId('test-notification-open').click()
    // Escape pressed before the sheet is open would close nothing, and the sheet would then cover
    // the next row.
    await expect(page.getByRole('dialog')).toBeVisible()
    await page.keyboard.press('Escape')
  }
  await page.getByTestId('test-notification-filter-unread').click()
  await expect(page.getByText(english['notifications.none'])).toBeVisible()
  await picture(page, 'none')
})
