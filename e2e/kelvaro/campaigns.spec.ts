/*
 * Plays the life of a promoted campaign in the browser: setting it up, paying, following, changing
 * it and reading about past ones. Each test signs in to the Singapore market, reaches the campaign
 * through the promote block of a listing's card, and compares what the page says with the
 * sandbox's own state, such as its request log, the agent's credits and the running campaign.
 * Faults have to be planned before the press that sends the request they match. Balances are
 * likewise read before paying, because the sandbox changes them in place.
 */
import type { Page } from '@playwright/test'
import { durationOf, runningCampaign } from '@sandbox/campaigns/campaigns'
import type { Sandbox } from '@sandbox/createSandbox'
import type { Listing } from '@sandbox/data/types'
import { expect, type Market, signIn, test } from '../fixtures'
import { english } from '../texts'
import { openCard } from './cards'

const picture = (page: Page, name: string) => page.screenshot({ path: `test-results/screens/campaign-${name}.png` })
/**
 * Takes the last match in document order, because a screen or dialog opened on top may have a
 * button with the same text as the one beneath it. The exact match keeps a short text from also
 * finding longer names.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last()
const message = (page: Page) => page.getByTestId('test-global-snackbar')

/** Opens a campaign through the promote block on the listing's card. */
const openCampaign = async (page: Page, listing: Listing) =>
  (await openCard(page, listing)).getByTestId('test-listing-card-promote-block').click()

/** Goes to the summary of a new campaign, where the agent pays. */
async function setUpCampaign(open: (market: Market) => Promise<Page>, { world }: Sandbox) {
  const agent = world.agentNamed('agent.sg@example.com')
  // Index 8 is the ninth active listing. The exclamation mark only satisfies the type checker:
  // with fewer than nine active listings the value is undefined, and openCard fails when it reads
  // the ID.
  const listing = world.listingsOf(agent.id).filter(({ status }) => status === 'ACT')[8]!
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await openCampaign(page, listing)
  await button(page, english['promote_listing.set_up']).click()
  await button(page, english['common.next']).click()
  return { page, listing }
}

// The first value goes into titles and picture names, the second is the key of the balance that
// must shrink. Without "as const" both would be plain strings, and the second couldn't index the
// credits.
for (const [currency, credits] of [
  ['ad', 'adCredit'],
  ['prime', 'primeCredit']
] as const) {
  test(`a campaign is set up, paid once in ${currency} credits, followed and changed`, async ({ open, sandbox }) => {
    const username = 'agent.sg@example.com'
    // Has to be set before the page opens and signs in. With the feature on, the same steps are
    // paid in ad credits, and with it off in prime credits.
    sandbox.switchFeature(username, 'promoted-listing-adcredits', currency === 'ad')
    const agent = sandbox.world.agentNamed(username)
    const active = sandbox.world.listingsOf(agent.id).filter(({ status }) => status === 'ACT')
    const listing = active[8]!
    // Reads the log afresh at each call. Matching the end of the path leaves out the requests to
    // campaignConfig, which would otherwise count as payments.
    const paid = () => sandbox.requests.filter(({ path }) => path.endsWith('/campaign')).length
    const page = await open('singapore')
    await signIn(page, 'agent.sg')
    await openCampaign(page, listing)
    await expect(page.getByText(english['promote_listing.preview'])).toBeVisible()
    await picture(page, `${currency}-promote`)
    await button(page, english['promote_listing.set_up']).click()

    const budget = page.getByTestId('test-promote-budget-value').first()
    const first = Number(await budget.textContent())
    await page.getByTestId('test-promote-budget-value-plus').click()
    await page.getByTestId('test-promote-duration-plus').click()
    // Ad credits appear as whole numbers and prime credits with two decimals, so a budget of 5
    // that is raised once must read "6" or "6.00".
    await expect(budget).toHaveText(currency === 'ad' ? String(first + 1) : (first + 1).toFixed(2))
    await picture(page, `${currency}-setup`)
    // Going back changes nothing.
    await page.getByTestId('test-back-button').last().click()
    await button(page, english['promote_listing.set_up']).click()
    await expect(budget).toHaveText(currency === 'ad' ? String(first + 1) : (first + 1).toFixed(2))
    // The second press must not hit the pay button, which is in the same place.
    await button(page, english['common.next']).dblclick()
    const summary = page.getByTestId('test-summary-CAMPAIGN_DURATION')
    // The duration starts at 7 days and plus was pressed once. The later change adds another day,
    // hence the 9 at the end of this test.
    await expect(summary).toContainText('8 days, until')
    // Shows that the second half of the double press on the previous screen didn't start a
    // payment.
    expect(paid()).toBe(0)
    await picture(page, `${currency}-summary`)

    // Keep this above the payment: the agent's credits are a live object, and reading them later
    // would give the reduced balance.
    const before = agent.credits[credits]
    sandbox.faults.plan({ path: '/monetization/*/campaign', kind: 'slow:800', times: 1 })
    // The delayed answer leaves time for the second press and for the attempt to go back while the
    // first payment is still pending.
    await button(page, english['promote_listing.start']).dblclick()
    // The agent can't leave until the result is known.
    await page.goBack()
    await expect(summary).toBeVisible()
    await expect(message(page)).toContainText('Your listing is promoted until')
    // With 100 credits and a budget raised from 5 to 6, the result must be one request and 94
    // credits. A payment sent twice would show in the count, even if the balance were right.
    expect([paid(), agent.credits[credits]]).toEqual([1, before - first - 1])

    // The same block that led to the setup must now lead to the report, since the listing has a
    // running campaign.
    await openCampaign(page, listing)
    await expect(page.getByText(english['promote_listing.report.total'])).toBeVisible()
    await picture(page, `${currency}-report`)
    await button(page, english['promote_listing.edit.title']).click()
    await page.getByTestId('test-promote-duration-plus').click()
    await picture(page, `${currency}-change`)
    await button(page, english['common.save']).click()
    // The button is looked up inside the dialog because the screen behind it has a save button
    // too.
    await page.getByTestId('alert-dialog').getByRole('button', { name: english['common.save'] }).click()
    await expect(message(page)).toContainText(english['promote_listing.edited'])
    await expect(page.getByText(english['promote_listing.report.total'])).toBeVisible()
    expect(durationOf(runningCampaign(sandbox.world, new Date(), listing)!)).toBe(9)
    // The balance is still the one after the payment: a longer duration with the same budget costs
    // nothing more.
    expect(agent.credits[credits]).toBe(before - first - 1)
  })
}

test('past campaigns show how they ended, and the FAQ has answers', async ({ open, sandbox }) => {
  const { world } = sandbox
  // Relies on the sandbox's data: the fourth active listing needs at least three past campaigns,
  // and the third of them must have ended for lack of balance.
  const promoted = world
    .listingsOf(world.agentNamed('agent.sg@example.com').id)
    .filter(({ status }) => status === 'ACT')[3]!
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await openCampaign(page, promoted)
  await page.getByTestId('test-past-campaign').click()
  await picture(page, 'past')
  await page.getByTestId('test-past-campaign-item').nth(2).click()
  await expect(page.getByText(english['promote_listing.terminated_reason.insufficientBalance'])).toBeVisible()
  await picture(page, 'past-report')
  await page.goBack()
  await expect(page.getByTestId('test-past-campaign-item').first()).toBeVisible()
  // The first step back went from the report to the list of past campaigns. This one leaves the
  // list for the promote screen, which has the link to the FAQ.
  await page.goBack()
  await page.getByTestId('test-promote-faq').click()
  await page.getByText(english['promote_listing.faq.general.2.question.ac']).click()
  await expect(page.getByText(/taken from your ad credits/)).toBeVisible()
  await picture(page, 'faq')
  await page.getByTestId('test-faq-header-close-button').click()
  await expect(page.getByTestId('test-past-campaign')).toBeVisible()
})

test('a campaign that the card doesn’t show yet isn’t paid again', async ({ open, sandbox }) => {
  const { page, listing } = await setUpCampaign(open, sandbox)
  // No number of times is given, so the statuses still fail when the agent returns to the card.
  // The card can't learn of the campaign from them, yet opening it must lead to the report and not
  // to another setup.
  sandbox.faults.plan({ path: '/monetization/*/listingStatuses', kind: '500' })
  await button(page, english['promote_listing.start']).click()
  await expect(message(page)).toContainText('Your listing is promoted until')
  await openCampaign(page, listing)
  await expect(page.getByText(english['promote_listing.report.total'])).toBeVisible()
  await page.goBack()
  await expect(page.getByTestId('test-quick-search')).toBeVisible()
})

test('a campaign that starts late is shown, and a change keeps what was changed elsewhere', async ({
  open,
  sandbox
}) => {
  const { page, listing } = await setUpCampaign(open, sandbox)
  // The app gets no clear answer in time and has to say that the outcome is unknown, although the
  // campaign does start.
  sandbox.faults.plan({ path: '/monetization/*/campaign', kind: 'behind:2500', times: 1 })
  await button(page, english['promote_listing.start']).click()
  await expect(message(page)).toContainText(english['payment.outcome_unknown'])
  const campaign = () => runningCampaign(sandbox.world, new Date(), listing)
  // The campaign may begin after the message appears, so poll until there is one. Paying again
  // before that would test a different case.
  await expect.poll(campaign).toBeTruthy()
  await page.goBack()
  // The second attempt asks for a larger budget than the first. The app must still recognise the
  // earlier payment and open its report.
  await page.getByTestId('test-promote-budget-value-plus').click()
  await button(page, english['common.next']).click()
  await button(page, english['promote_listing.start']).click()
  await expect(message(page)).toContainText(english['payment.done_earlier'])
  await expect(page.getByText(english['promote_listing.report.total'])).toBeVisible()

  await button(page, english['promote_listing.edit.title']).click()
  await page.getByTestId('test-promote-duration-plus').click()
  // Changes the budget in the sandbox while the edit screen still holds the old one. If it was 20,
  // it is now 18, and saving a new duration must leave it at 18 and not write 20 back. This works
  // because the helper returns the sandbox's own object, not a copy.
  campaign()!.budget -= 2
  const { budget } = campaign()!
  await button(page, english['common.save']).click()
  await page.getByTestId('alert-dialog').getByRole('button', { name: english['common.save'] }).click()
  await expect(message(page)).toContainText(english['promote_listing.edited'])
  // The budget is the number noted after the outside change. The duration is the initial 7 days
  // plus the one added on the edit screen.
  expect([campaign()!.budget, durationOf(campaign()!)]).toEqual([budget, 8])
})

test('the introduction appears once; loading errors can be retried; a lost response is no failure', async ({
  open,
  sandbox
}) => {
  const { world } = sandbox
  const agent = world.agentNamed('few.sg@example.com')
  const page = await open('singapore')
  await signIn(page, 'few.sg')
  const listing = world.listingsOf(agent.id).find(({ status }) => status === 'ACT')!
  // Stays in force until the faults are cleared, so the error is still there once the introduction
  // that covers it is closed.
  sandbox.faults.plan({ path: '/monetization/*/campaignConfig', kind: '500' })
  await openCampaign(page, listing)
  await expect(page.getByText(english['promote_listing.onboarding.title_1'])).toBeVisible()
  await picture(page, 'introduction')
  await page.getByTestId('test-close-button').click()
  await expect(page.getByText(english['oops.sorry'])).toBeVisible()
  await expect(button(page, english['promote_listing.set_up'])).toBeDisabled()
  await picture(page, 'failed')
  // Clear the faults before pressing retry, or the configuration fails again and the setup button
  // stays disabled.
  sandbox.faults.clear()
  await page.getByTestId('campaign-retry').click()
  await button(page, english['promote_listing.set_up']).click()
  await button(page, english['common.next']).click()

  // Copies the number out of the live object, so that it can be compared with the balance after
  // the payment.
  const { adCredit } = agent.credits
  // The payment is carried out, but its response never arrives. The app has to find out by itself
  // that it succeeded, and the single use lets later requests through.
  sandbox.faults.plan({ path: '/monetization/*/campaign', kind: 'lost', times: 1 })
  await button(page, english['promote_listing.start']).click()
  await expect(message(page)).toContainText('Your listing is promoted until')
  // The budget isn't read in this test, so it is enough that something was charged.
  expect(agent.credits.adCredit).toBeLessThan(adCredit)
  await openCampaign(page, listing)
  await expect(page.getByText(english['promote_listing.report.total'])).toBeVisible()
  await page.goBack()
  await expect(page.getByText(english['promote_listing.onboarding.title_1'])).toBeHidden()
})
