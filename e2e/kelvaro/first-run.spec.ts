/*
 * Signs in as a newcomer in each market, steps through the introduction's slides where there are
 * any, and checks that a reload goes straight to the home screen.
 */
import { expect, kelvaroMarkets, test } from '../fixtures'

for (const [market, country, texts] of kelvaroMarkets) {
  test(`the first sign-in in ${market} introduces the app once, where it has slides`, async ({ page, open }) => {
    // Must be added before the page opens. The script runs at every load, including the later
    // reload, so a mark in the session storage limits the removal to the first one. Without it the
    // reload would look like another first visit.
    await page.addInitScript(() => {
      if (!sessionStorage.getItem('isNewcomer')) localStorage.removeItem('locale')
      sessionStorage.setItem('isNewcomer', 'yes')
    })
    await open(market)
    await page.getByLabel(texts['login.username'], { exact: true }).fill(`agent.${country}@example.com`)
    await page.getByLabel(texts['login.password'], { exact: true }).fill('Dorvelle1')
    await page.keyboard.press('Enter')

    const next = page.getByTestId('test-onboarding-cta')
    // With 0 the loop is skipped and the home screen must follow directly. With 4, slides 1 to 3
    // say "next" and slide 4 says "get started".
    const count = { singapore: 0, malaysia: 4, thailand: 3 }[market]
    for (let slide = 1; slide <= count; slide += 1) {
      await expect(next).toHaveText(texts[slide < count ? 'common.next' : 'common.get_started'])
      // Wait until the page has stopped moving before the screenshot.
      await page.waitForTimeout(500)
      await page.screenshot({ path: `test-results/screens/first-run-${market}-${slide}.png` })
      await next.click()
    }
    await expect(page.getByTestId('test-home')).toBeVisible()

    await page.reload()
    await expect(page.getByTestId('test-home')).toBeVisible()
    await expect(next).toHaveCount(0)
  })
}
