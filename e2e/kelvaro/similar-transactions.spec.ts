/*
 * Takes an agent from the search for a project to its section of similar homes, sends feedback on
 * the prices there, and then scrolls through the complete list of transactions. The page is
 * checked by what it shows, while the sandbox world tells which feedback arrived. One planned
 * fault makes the first attempt to send fail, so the second one has to start from the text that
 * was kept.
 */
import { receivedMessages } from '@sandbox/receivedMessages'
import { expect, signIn, test } from '../fixtures'
import { english } from '../texts'

test.slow()

test('an agent views prices of similar homes, and reports them as wrong', async ({ open, sandbox }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await page.getByRole('tab', { name: english['tools.title'] }).click()
  await page.getByRole('button', { name: english['tools.project-insights.title'] }).click()
  await page.getByTestId('test-unit-insights-search-input').fill('tampines lakelet')
  await page.getByTestId('test-unit-insights-suggestion').click()

  // A rejected comment keeps its text.
  const section = page.getByTestId('test-similar-units-section')
  await section.getByTestId('test-insight-feedback-down').click()
  const comment = page.getByTestId('test-insight-feedback-comment')
  const send = page.getByTestId('test-insight-feedback-send')
  await comment.fill('These are older')
  sandbox.faults.plan({ path: '/agent-insights/v2/feedback', kind: '404', times: 1 })
  await send.click()
  await expect(page.getByText(english['unit_insights.feedback.failure'])).toBeVisible()
  await expect(comment).toHaveValue('These are older')
  // The planned fault was used up by the first press, so this attempt gets through. The list below
  // must hold exactly one message, so neither the rejected attempt nor the second click may add
  // another.
  await send.dblclick()
  await expect(section.getByText(english['unit_insights.feedback.thanks'])).toBeVisible()
  const sent = receivedMessages(sandbox.world).filter(({ path }) => path.endsWith('/feedback'))
  expect(sent.map(({ text }) => text)).toEqual([
    expect.objectContaining({ feedbackType: 'DISLIKE', comment: 'These are older' })
  ])

  await page.getByTestId('test-similar-units-view-all-button').click()
  const project = page.getByRole('button', { name: 'Project: Tampines Lakelet' })
  await expect(project).toBeVisible()
  await page.getByTestId('test-similar-transactions-period').click()
  await page.getByRole('radio', { name: 'Past 3 Years' }).click()

  const rows = page.getByTestId('test-similar-transaction')
  await rows.first().click()
  await expect(rows.first()).toHaveAttribute('aria-expanded', 'true')
  // Months are collected over repeated scrolls, because a heading seen earlier may be gone from
  // the page by the next pass. Duplicates don't count in a set.
  const months = new Set<string>()
  await rows.first().hover()
  await expect(async () => {
    await page.mouse.wheel(0, 3000)
    for (const month of await page.getByRole('heading', { name: /^\w{3} 20\d\d$/ }).allTextContents()) months.add(month)
    expect(months.size).toBeGreaterThan(12)
  }).toPass()
  // Over a year of transactions has passed by, yet few rows may exist at once.
  expect(await rows.count()).toBeLessThan(100)
  await expect(async () => {
    await page.mouse.wheel(0, -9000)
    await expect(project).toBeInViewport({ timeout: 500 })
  }).toPass()
  // The row must still be expanded after the long way down and back.
  await expect(rows.first()).toHaveAttribute('aria-expanded', 'true')
})
