/*
 * Opens a subscribed module from the tools tab and checks that the new browser tab knows the
 * agent.
 */
import { expect, signIn, test } from '../fixtures'
import { english } from '../texts'

test('a module that the agent has subscribed to opens in the browser, signed in', async ({ open }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await page.getByRole('tab', { name: english['tools.title'] }).click()
  await page.getByText('Lexmire').first().click()
  const modules = page.getByTestId('test-lexmire-subscribed-modules')
  // The wait starts before the click, because the new tab may open before the next line runs.
  const opened = page.context().waitForEvent('page')
  await modules.getByRole('link', { name: 'Most in Demand Analysis' }).click()
  await expect((await opened).getByText('Signed in: Grace Tan')).toBeVisible()
  await expect(page.getByTestId('test-lexmire-teaser')).toHaveCount(0)
})
