/*
 * Covers the account area: receipts and signing out in each market, the choice of language in
 * Thailand, and what agents in Malaysia are shown once at the start. The last of these depends on
 * browser storage that survives a reload, so it prepares that storage itself before the app opens.
 */
import { expect, kelvaroMarkets, openAccount, signIn, signOut, test } from '../fixtures'
import { english, thai } from '../texts'

for (const [market, country, texts] of kelvaroMarkets) {
  test(`the account in ${market}: receipts open and close, and the agent signs out`, async ({ open }) => {
    const page = await open(market)
    const picture = (name: string) => page.screenshot({ path: `test-results/screens/more-${market}-${name}.png` })
    await signIn(page, `agent.${country}`, texts)
    await openAccount(page, texts)
    await picture('account')
    await page.getByTestId('test-more-billing').click()
    await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Receipts' })).toBeVisible()
    await picture('receipts')
    await page.getByTestId('test-webview-toolbar-back-button').click()
    // The frame has to be removed from the page, not just hidden.
    await expect(page.locator('iframe')).toHaveCount(0)
    await signOut(page, texts)
    await expect(page.getByLabel(texts['login.username'], { exact: true })).toBeVisible()
  })
}

test('in Thailand the language is chosen on a screen of its own', async ({ open }) => {
  const page = await open('thailand')
  await signIn(page, 'agent.th', thai)
  await page.getByRole('tab', { name: thai['more.title'] }).click()
  await expect(page.getByTestId('test-more-package-status')).toBeVisible()
  await page.screenshot({ path: 'test-results/screens/more-thailand-tab.png' })
  await page.getByTestId('test-more-language').click()
  await expect(page.getByRole('radio', { name: 'ไทย' })).toBeChecked()
  await page.screenshot({ path: 'test-results/screens/more-thailand-language.png' })
  await page.getByRole('radio', { name: 'English' }).click()
  // The English tab title proves both that the new language applies and that the agent is back
  // among the tabs.
  await expect(page.getByRole('tab', { name: english['home.title'] })).toBeVisible()
})

test('agents in Malaysia see the notification tip once, and the new prices at the next start', async ({
  page,
  open
}) => {
  // No tips have been seen yet.
  await page.addInitScript(() => {
    // This script runs again at every reload. The mark in sessionStorage survives reloads and
    // limits the reset to the first load; otherwise the app would forget each time what the agent
    // has already seen.
    if (!sessionStorage.getItem('isNewcomer'))
      localStorage.setItem('locale', '{"isNewInstall":false,"hasShownSellWithMeOnboardingModal":true}')
    sessionStorage.setItem('isNewcomer', 'yes')
  })
  await open('malaysia')
  const tip = page.getByTestId('test-notification-center-tooltip')
  const deck = page.getByTestId('test-price-revision')
  await signIn(page, 'agent.my')
  await expect(tip).toBeVisible()
  await page.screenshot({ path: 'test-results/screens/notification-tip.png' })
  // The tip covers nothing that can be pressed.
  await page.getByTestId('test-home-create-listing').click({ trial: true })
  await tip.getByRole('button').click()
  await expect(tip).toHaveCount(0)
  // The prices must not appear together with the tip in the same start. The reload below stands
  // for the next one.
  await expect(deck).toHaveCount(0)
  await page.reload()
  await expect(deck).toBeVisible()
  await page.screenshot({ path: 'test-results/screens/price-revision.png' })
  await page.getByTestId('test-price-revision-cta').click()
  await expect(deck).toHaveCount(0)
  await page.reload()
  await expect(page.getByTestId('test-home')).toBeVisible()
  // A count of 0 is true at once, even if something would still appear. The fixed wait gives a
  // late tip or price notice time to show up.
  await page.waitForTimeout(2500)
  await expect(deck).toHaveCount(0)
  await expect(tip).toHaveCount(0)
})
