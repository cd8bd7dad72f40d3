/*
 * Follows a seller's pitch from suggestion to publication, first along the normal path in each
 * market, then through failures and a change of agent. Routes on the browser context delay, refuse
 * or lose the service's answers. What buyers get is fetched from the sandbox directly, so a draft
 * that is merely visible in the editor can't be mistaken for a published one. The number on the
 * generate button tells whether a suggestion was used up.
 */
import { en } from '@feature/agents/texts/en'
import type { Page, Route } from '@playwright/test'
import { expect, kelvaroMarkets, signIn, signOut, test } from '../fixtures'

const change = /sell-with-me/
const generate = /pitch-generator\/generate/

async function openPitch(page: Page) {
  await page.getByTestId('test-dashboard-avatar').click()
  await page.getByTestId('test-account-edit-profile').click()
  await page.getByTestId('sell-with-me').scrollIntoViewIfNeeded()
}

/**
 * A locator is looked up anew at each use, so the result stays valid when the editor renders
 * again.
 */
const pitchInput = (page: Page) => page.getByTestId('seller-pitch-input')
const press = (page: Page, name: string) => page.getByTestId(`seller-pitch-${name}`).click()

for (const [market, country, texts] of kelvaroMarkets) {
  test(`an agent in ${market} gets a suggested pitch, edits it and shows it`, async ({ open, context, sandbox }) => {
    const page = await open(market)
    const picture = (name: string) => page.screenshot({ path: `test-results/screens/pitch-${market}-${name}.png` })
    await signIn(page, `agent.${country}`, texts)
    await openPitch(page)
    await picture('saved')
    await press(page, 'learn-more')
    await expect(page.getByTestId('seller-pitch-learn-more-title')).toBeVisible()
    await page.waitForTimeout(500)
    await picture('explained')
    await page.getByTestId('seller-pitch-learn-more-button').click()

    const before = await pitchInput(page).inputValue()
    let requestCount = 0
    // The delay keeps the first request pending while the second click of the double click
    // arrives. Counting happens before the delay, so a second request would be noticed at once,
    // and fallback then passes the request on unchanged.
    await context.route(generate, async route => {
      requestCount += 1
      await new Promise(resolve => setTimeout(resolve, 300))
      await route.fallback()
    })
    const button = page.getByTestId('seller-pitch-generate')
    await expect(button).toContainText('5')
    await button.dblclick()
    await expect(button).toContainText('4')
    await expect(pitchInput(page)).not.toHaveValue(before)
    expect(requestCount).toBe(1)
    await picture('suggested')

    const { id } = sandbox.world.agentNamed(`agent.${country}@example.com`)
    // Each call fetches the public page again, because the same agent is read once after saving
    // and once after switching off.
    const buyersRead = async () =>
      (await sandbox.fetch(new Request(`http://localhost:4010/marketplace-web/agent/${id}`))).text()
    // This text and the accepted one below differ only in the digits, so it is the number that
    // makes the input invalid.
    await pitchInput(page).fill('ขายบ้านใน Bedok 9123 4567')
    await press(page, 'save')
    await expect(pitchInput(page)).toHaveAttribute('aria-invalid', 'true')
    await picture('refused')
    await pitchInput(page).fill('ขายบ้านใน Bedok')
    await press(page, 'save')
    // The fetched text is compared once, without retries. Saving must therefore be finished, with
    // the overlay and the save button gone, before buyers' text is read.
    await expect(page.getByTestId('loading-overlay')).toHaveCount(0)
    await expect(page.getByTestId('seller-pitch-save')).toHaveCount(0)
    expect(await buyersRead()).toContain('ขายบ้านใน Bedok')
    await press(page, 'switch')
    await expect(pitchInput(page)).not.toBeEditable()
    await expect(page.getByTestId('loading-overlay')).toHaveCount(0)
    expect(await buyersRead()).not.toContain('ขายบ้านใน Bedok')
  })
}

test('the switch never publishes a draft; drafts survive errors, lost suggestions count, and the next agent sees none of it', async ({
  open,
  context,
  sandbox
}) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await openPitch(page)
  await pitchInput(page).fill('Not ready yet')

  // Without the CORS header, a cross-origin caller couldn't read the 422 and would see a failed
  // connection instead of a refusal.
  const reject = (route: Route) =>
    route.fulfill({ status: 422, json: {}, headers: { 'access-control-allow-origin': '*' } })
  await context.route(change, reject)
  await press(page, 'save')
  await expect(page.getByTestId('seller-pitch-note')).toHaveText(en.failed_to_save)
  const toggle = page.getByTestId('seller-pitch-switch')
  await toggle.click()
  await expect(page.getByTestId('toast')).toBeVisible()
  // A refused switch has to stay in its old position, so the toggle is still on here although it
  // was pressed.
  await expect(toggle).toBeChecked()
  // Naming the handler removes just this one. From here on, changes reach the service again.
  await context.unroute(change, reject)

  // Switching off and on again while the draft is in the input is the moment at which it could
  // slip out. The input must keep it, and the buyers' page must not contain it.
  await toggle.click()
  await expect(toggle).not.toBeChecked()
  await toggle.click()
  await expect(toggle).toBeChecked()
  await expect(pitchInput(page)).toHaveValue('Not ready yet')
  const { id } = sandbox.world.agentNamed('agent.sg@example.com')
  const buyers = await sandbox.fetch(new Request(`http://localhost:4010/marketplace-web/agent/${id}`))
  expect(await buyers.text()).not.toContain('Not ready yet')

  // The service generates a pitch, but the response is lost.
  await context.route(generate, async route => {
    // Forwarding the request before aborting it makes the sandbox count the suggestion. The button
    // therefore drops from 5 to 4 even though the page sees a failed connection and the input
    // keeps its draft.
    await sandbox.fetch(new Request(route.request().url(), { headers: await route.request().allHeaders() }))
    await route.abort('connectionfailed')
  })
  await press(page, 'generate')
  await expect(page.getByText(en.seller_not_generated_lost)).toBeVisible()
  await expect(page.getByTestId('seller-pitch-generate')).toContainText('4')
  await expect(pitchInput(page)).toHaveValue('Not ready yet')

  await page.getByTestId('profile-back').click()
  await page.getByTestId('confirmation-modal-confirm-button').click()
  await page.goBack()
  await signOut(page)
  await signIn(page, 'agent.my')
  await openPitch(page)
  // The pattern rejects both the first agent's draft and an empty input, so the second agent must
  // see some other text. The 5 below shows that the used suggestion wasn't carried over either.
  await expect(pitchInput(page)).not.toHaveValue(/Not ready|^$/)
  await expect(page.getByTestId('seller-pitch-generate')).toContainText('5')
})
