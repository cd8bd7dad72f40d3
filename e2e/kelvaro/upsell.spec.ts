/*
 * Posts a draft and follows the two offers that come after it, first zephra and then promote, up
 * to the summary. The tests take them, decline them, or disturb the order with errors, a lost
 * response or a missing connection. Two records in the sandbox show the outcome: the agent's
 * credits tell what was paid, and the list of requests tells how often something was ordered.
 * Since the agent object is updated in place, credits are copied into constants before each step
 * that may change them.
 */
import type { Page } from '@playwright/test'
import type { Sandbox } from '@sandbox/createSandbox'
import type { Agent } from '@sandbox/data/types'
import { expect, signIn, test } from '../fixtures'
import { english } from '../texts'
import { chooseAction, findCard, openCard, showStatus, waitTwoMinutes } from './cards'

const picture = (page: Page, name: string) => page.screenshot({ path: `test-results/screens/upsell-${name}.png` })
/**
 * The name must match completely, and the last match is taken because screens or dialogs may have
 * buttons of the same name.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last()

/** Returns a draft of a home, because offices and shops get no offers. */
const draftHome = ({ world }: Sandbox, { id }: Agent) =>
  world
    .listingsOf(id)
    .find(
      ({ status, media, projectId }) =>
        status === 'DRAFT' && media.length > 0 && world.projects.get(projectId)?.group !== 'C'
    )!

/** Posts a draft from its card. */
async function postDraft(page: Page, id: number) {
  // Works from the app's tabs, so the agent must be signed in. Activating the draft is what brings
  // up the offers.
  await page.getByRole('tab', { name: english['listings.tab'] }).click()
  await showStatus(page, 'draft')
  const card = await findCard(page, { id })
  await chooseAction(card, 'activate')
}

test('after a post the agent takes both offers, each paid once', async ({ open, sandbox }) => {
  const { world } = sandbox
  const agent = world.agentNamed('agent.sg@example.com')
  const draft = draftHome(sandbox, agent)
  // Counts attempts whatever their result, so a repeated order would show even if it was refused.
  const countRequests = (path: string) => sandbox.requests.filter(request => request.path.endsWith(path)).length
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await postDraft(page, draft.id)
  await expect(page.getByText(english['nav.zephra.title'])).toBeVisible()
  await expect(button(page, english['upsell.get.zephra'])).toBeVisible()
  await picture(page, 'zephra')
  // The second tab offers to stay with a regular listing. The test only looks at it and returns to
  // the first tab, where the offer can be taken.
  await page.getByTestId('test-tab-1').click()
  await expect(button(page, english['upsell.stay.regular'])).toBeVisible()
  await picture(page, 'zephra-regular')
  await page.getByTestId('test-tab-0').click()

  const before = agent.credits.adCredit
  await button(page, english['upsell.get.zephra']).click()
  await expect(page.getByTestId('test-upsell-body-text')).toBeVisible()
  await picture(page, 'zephra-question')
  // A double click and an immediate step back are the hardest case for an order: it must be placed
  // once, and its result must still be shown.
  await button(page, english['common.confirm']).dblclick()
  await page.goBack()
  await expect(page.getByText(english['zephra.activated'])).toBeVisible()
  await picture(page, 'zephra-active')

  await expect(button(page, english['upsell.get.promote'])).toBeVisible()
  // Taken between the two orders, so that the cost of each can be checked separately.
  const afterZephra = agent.credits.adCredit
  await picture(page, 'promote')
  await page.getByTestId('upsell-explain').click()
  // The pattern finds the text inside a longer paragraph. Characters with a meaning in regular
  // expressions are not escaped, so a full stop in the text matches any character.
  await expect(page.getByText(new RegExp(english['upsell.promote.disclaimer.desc.5']))).toBeVisible()
  await picture(page, 'promote-information')
  await page.getByTestId('test-bottom-modal-close-icon').click()
  await button(page, english['upsell.get.promote']).click()
  await button(page, english['common.confirm']).dblclick()
  await expect(page.getByTestId('test-zephra-summary')).toContainText('until')
  await expect(page.getByTestId('test-promote-summary')).toContainText('until')
  await picture(page, 'summary')
  // Each order was confirmed with a double click, yet must have been requested once.
  expect([countRequests('/listing/product/activate'), countRequests('/campaign')]).toEqual([1, 1])
  expect([afterZephra < before, agent.credits.adCredit < afterZephra]).toEqual([true, true])

  await button(page, english['upsell.summary.done']).click()
  expect(draft.status).toBe('ACT')
  // The listing was posted from the drafts, and is no longer among them.
  await openCard(page, draft)
})

test('declined offers can still be taken; a failure is reported and costs nothing', async ({ open, sandbox }) => {
  const { world } = sandbox
  const agent = world.agentNamed('agent.sg@example.com')
  const draft = draftHome(sandbox, agent)
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  // This fault has no limit, so it also hits any repeated request until it is cleared just before
  // the retry.
  sandbox.faults.plan({ path: '/agent-insights/upsell-agent-product', kind: '500' })
  await postDraft(page, draft.id)
  await expect(page.getByTestId('upsell-failed')).toBeVisible()
  await picture(page, 'failed')
  sandbox.faults.clear()
  await page.getByTestId('upsell-failed-retry').click()
  // The first press declines zephra and brings up promote; the second declines that and leads to
  // the summary, where both can still be ordered.
  await page.getByTestId('upsell-not-now').click()
  await expect(page.getByText(english['nav.promote.title'])).toBeVisible()
  await page.getByTestId('upsell-not-now').click()
  await expect(page.getByTestId('test-leads-summary')).toBeVisible()
  await picture(page, 'declined')

  const { adCredit } = agent.credits
  // Fails a single activation, so the second attempt below can succeed without clearing anything.
  sandbox.faults.plan({ path: '/ads-products/api/v1/listing/product/activate', kind: '500', times: 1 })
  await page.getByTestId('test-zephra-summary-activate').click()
  await button(page, english['common.confirm']).click()
  // The app reports the result as unknown, and the credits must be unchanged.
  await expect(page.getByTestId('test-global-snackbar')).toContainText(english['zephra.unknown'])
  expect(agent.credits.adCredit).toBe(adCredit)
  // The time has to pass before the offer is tried again from the summary.
  await waitTwoMinutes(page)
  await page.getByTestId('test-zephra-summary-activate').click()
  await button(page, english['common.confirm']).click()
  await expect(page.getByTestId('test-zephra-summary')).toContainText('until')
  expect(agent.credits.adCredit).toBeLessThan(adCredit)
})

test('an order with a lost response is found to have worked, and isn’t offered again', async ({ open, sandbox }) => {
  const agent = sandbox.world.agentNamed('agent.sg@example.com')
  const draft = draftHome(sandbox, agent)
  const activationCount = () => sandbox.requests.filter(({ path }) => path.endsWith('/listing/product/activate')).length
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await postDraft(page, draft.id)
  // The order takes effect but its response never arrives, so the app has to find out by itself
  // that it worked.
  sandbox.faults.plan({ path: '/ads-products/api/v1/listing/product/activate', kind: 'lost', times: 1 })
  await button(page, english['upsell.get.zephra']).click()
  await button(page, english['common.confirm']).click()
  await expect(button(page, english['upsell.get.promote'])).toBeVisible()
  await page.getByTestId('upsell-not-now').click()
  await expect(page.getByTestId('test-zephra-summary')).toContainText('until')
  // A second request would mean that the app ordered again instead of checking the first order.
  expect(activationCount()).toBe(1)
  // Back doesn't return to an offer that was already answered.
  await page.goBack()
  await expect(page.getByTestId('test-zephra-summary')).toBeHidden()
  await expect(page.getByTestId('test-quick-search')).toBeVisible()
})

test('without a connection an offer costs nothing, and can be taken once there is one', async ({
  open,
  context,
  sandbox
}) => {
  const agent = sandbox.world.agentNamed('agent.sg@example.com')
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await postDraft(page, draftHome(sandbox, agent).id)
  // Used once without and once with a connection, so the second call also proves that the offer is
  // still there after the failure.
  const take = async () => {
    await button(page, english['upsell.get.zephra']).click()
    await button(page, english['common.confirm']).click()
  }
  // The offer must have loaded before the connection is cut, or there would be nothing to take.
  await expect(button(page, english['upsell.get.zephra'])).toBeVisible()
  const { adCredit } = agent.credits
  await context.setOffline(true)
  await take()
  await expect(page.getByText(english['payment.offline'])).toBeVisible()
  await picture(page, 'offline')
  expect(agent.credits.adCredit).toBe(adCredit)
  await context.setOffline(false)
  // The order counts even if nothing can be loaded afterwards.
  for (const path of ['/bff/v1/listingManagement', '/ads-products/api/v1/agent/credits'])
    sandbox.faults.plan({ path, kind: '500' })
  await take()
  // The next offer appears although the listing and the credits can't be loaded, so the successful
  // order wasn't mistaken for a failure. The payment is read from the sandbox and not from the
  // page.
  await expect(button(page, english['upsell.get.promote'])).toBeVisible()
  expect(agent.credits.adCredit).toBeLessThan(adCredit)
})
