/*
 * Walks through the search for a unit: a project that fails to load once, the choice of floor and
 * stack, and a report of an address that can't be found. Single faults interrupt the loading and
 * the sending, and the test goes on from the same screen to prove that nothing entered was lost.
 * The report is finally read from the sandbox.
 */
import { siteFeedback } from '@sandbox/services/sf2'
import { expect, signIn, test } from '../fixtures'
import { english } from '../texts'

test.slow()

test('an agent finds a unit, and reports a missing address', async ({ open, sandbox }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await page.getByRole('tab', { name: english['tools.title'] }).click()
  await page.getByRole('button', { name: english['tools.unit-insights.title'] }).click()
  const search = page.getByTestId('test-unit-insights-search-input')

  // If a project can't be loaded, the agent stays on the screen.
  sandbox.faults.plan({ path: '/project-details/v1/project', kind: '404', times: 1 })
  await search.fill('valley meridian')
  await page.getByTestId('test-unit-insights-suggestion').click()
  await page.getByTestId('unit-insights-project-failure-retry').click()

  const view = page.getByTestId('test-view-unit-insights')
  const choose = async (part: string, value: string) => {
    await page.getByTestId(`test-unit-${part}`).press('Enter')
    await page.getByRole('radio', { name: value, exact: true }).click()
  }
  await expect(page.getByRole('button', { name: 'Block: 88' })).toBeVisible()
  await expect(page.getByTestId('test-unit-stack')).toBeDisabled()
  await choose('floor', '15')
  await choose('stack', '06')
  await expect(view).toBeEnabled()
  // A new floor discards the chosen stack, so the button is disabled until a stack is chosen
  // again, even if it is the same one.
  await choose('floor', '14')
  await expect(view).toBeDisabled()
  await choose('stack', '06')
  // The double click must open the values only once, since a single step back has to reach the
  // form.
  await view.dblclick()
  await expect(view).toBeHidden()
  await page.goBack()
  await expect(page.getByRole('button', { name: 'Floor: 14' })).toBeVisible()
  await page.goBack()

  await page.getByTestId('test-unit-insights-missing-address').click()
  const address = page.getByTestId('test-missing-address')
  const send = page.getByTestId('test-missing-address-send')
  await address.fill('1 Nowhere Street')
  // Typed key by key, so that the field can drop the space and the letter: "52 98a4" becomes
  // 52984, as the report shows below.
  await page.getByTestId('test-missing-address-postal-code').pressSequentially('52 98a4')
  sandbox.faults.plan({ path: '/sf2/v1/site-feedback', kind: '503', times: 1 })
  await send.click()
  await expect(page.getByTestId('test-feedback-failure')).toBeVisible()
  await expect(address).toHaveValue('1 Nowhere Street')
  await page.goBack()
  // Going back with an unsent report asks first. This answer stays on the form, where the report
  // can still be sent.
  await page.getByTestId('alert-dialog').getByRole('button', { name: english['common.no.thanks'] }).click()
  await send.dblclick()
  await page.getByTestId('test-feedback-done').click()
  await expect(search).toHaveValue('valley meridian')
  const reports = siteFeedback(sandbox.world)
  // One report in spite of the failed attempt and the double click.
  expect(reports).toEqual([expect.objectContaining({ email: 'agent.sg@example.com' })])
  expect(reports[0]!.message).toContain('1 Nowhere Street\n52984\nCondo')
})
