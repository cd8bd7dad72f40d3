import type { Page } from '@playwright/test'
import { expect, kelvaroMarkets, signIn, test } from '../fixtures'

async function openProfile(page: Page) {
  await page.getByTestId('test-dashboard-avatar').click()
  await page.getByTestId('test-account-edit-profile').click()
  await expect(page.getByTestId('about-attributes')).toBeVisible()
}

for (const [market, country, texts] of kelvaroMarkets) {
  test(`an agent in ${market} takes a language off and puts it back`, async ({ open, context }) => {
    const page = await open(market)
    const picture = (name: string) => page.screenshot({ path: `test-results/screens/editing-${market}-${name}.png` })
    await signIn(page, `agent.${country}`, texts)
    await openProfile(page)
    const section = page.getByTestId('page-section').filter({ has: page.getByTestId('about-attributes') })
    await section.getByTestId('edit-button').click()
    await page.getByTestId('remove-language-1').click()
    const english = page.getByTestId('remove-language-1')
    await expect(english).toHaveCount(0)

    const list = '**/bff/languages?**'
    await context.route(list, route => route.abort('connectionfailed'))
    await page.getByTestId('add-language-button').click()
    await expect(page.getByTestId('add-button')).toBeDisabled()
    const retry = page.getByRole('button', { name: market === 'thailand' ? 'ลองอีกครั้ง' : 'Retry' })
    await expect(retry).toBeVisible()
    await context.unroute(list)
    await retry.click()

    const search = page.getByTestId('language-search-input')
    await search.fill('ENG')
    await expect(page.getByTestId('checkbox-2')).toHaveCount(0)
    await page.getByTestId('checkbox-1').click()
    await search.fill('viet')
    await page.getByTestId('checkbox-13').click()
    await search.fill('  ')
    await expect(page.getByTestId('checkbox-1')).toBeChecked()
    await picture('languages')
    await page.getByTestId('add-button').click()
    await expect(english).toBeVisible()
    await page.getByTestId('save-about-details').click()
    await expect(page.getByTestId('about-attributes')).toContainText(/English.*Vietnamese/)
  })
}
