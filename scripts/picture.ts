// Takes the screenshot in README.md, while `npm start` runs: npm run picture
import { expect, type Page } from '@playwright/test'
import { newPage, withBrowser } from '../bench/browser'
import { seenTips, signIn } from '../e2e/fixtures'

/** Takes a screenshot once the last text has appeared and the photos have had time to load. */
async function take(page: Page, text: string) {
  await expect(page.getByText(text).first()).toBeVisible({ timeout: 30_000 })
  await page.waitForTimeout(2000)
  return `<img src="data:image/png;base64,${(await page.screenshot()).toString('base64')}">`
}

withBrowser(async browser => {
  const page = await newPage(browser)
  await page.addInitScript(tips => localStorage.setItem('locale', tips), JSON.stringify(seenTips))
  await page.goto('http://localhost:8081')
  await signIn(page, 'agent.sg')
  const home = await take(page, 'Tan Wei Ming')
  await page.getByRole('tab', { name: 'Listings' }).click()
  const listings = await take(page, 'Rank 1')
  await page.getByRole('tab', { name: 'Leads' }).click()
  await page.getByTestId('test-lead-card-0').click()
  const lead = await take(page, 'What they are looking for')

  const picture = await browser.newPage({ viewport: { width: 1234, height: 876 } })
  await picture.setContent(
    `<body style="margin: 16px; display: flex; gap: 16px; background: #ccc">${home}${listings}${lead}`
  )
  await picture.screenshot({ path: 'docs/screens.png' })
})
