/*
 * Drives two verification journeys in a browser against a simulated backend: an agent's identity
 * and licence check, and the check of a listing by document and photo. Both read
 * `sandbox.requests` next to the screen, because a request sent twice would leave no trace in the
 * visible text. The first journey walks down through the account screens and afterwards retraces
 * them with Back, so its steps depend on one another. The second is registered once per entry of
 * `kelvaroMarkets`, with that market's own texts.
 */
import type { Page } from '@playwright/test'
import { expect, kelvaroMarkets, openAccount, signIn, test } from '../fixtures'
import { english } from '../texts'

const picture = (page: Page, name: string) => page.screenshot({ path: `test-results/screens/verification-${name}.png` })
const photo = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64'
)
/**
 * Uploads are built in memory, so the tests need no files on disk; the names matter, because `add`
 * waits for them to appear on the page.
 */
const pdf = { name: 'authorisation.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') }
const png = { name: 'deed.png', mimeType: 'image/png', buffer: photo }

const footer = (page: Page) => page.getByTestId('va_footer_button')
const licence = (page: Page) => page.getByTestId('license_verification_input_field')

async function openVerification(page: Page) {
  await openAccount(page)
  await page.getByTestId('test-more-account-settings').click()
  await page.getByTestId('test-account-settings-profile').click()
}

test('a new agent in Malaysia passes the identity check and proves a licence', async ({ open, sandbox, context }) => {
  const page = await open('malaysia')
  // A function rather than a number, since requests keep arriving and the count has to be taken
  // anew at each assertion.
  const codes = () => sandbox.requests.filter(({ path }) => path.endsWith('/otp/generate')).length
  const { licence: own } = sandbox.world.agentNamed('new.my@example.com')
  const { licence: other } = sandbox.world.agentNamed('agent.my@example.com')
  await signIn(page, 'new.my')
  await expect(page.getByText(english['verified_agent.preEkyc.title'])).toBeVisible()
  await openVerification(page)

  // The check opens in a new tab. Listening starts before the click, otherwise the tab could open
  // before anyone waits for it.
  const [check] = await Promise.all([
    context.waitForEvent('page'),
    page.getByText(english['ekyc.pending.button']).click()
  ])
  await check.getByText('That’s me').click()
  await expect(check.getByText('Thank you')).toBeVisible()
  await check.close()
  // This browser never reports a page as hidden, so open the profile again to refresh it.
  await page.goBack()
  await page.getByTestId('test-account-settings-profile').click()
  await page.getByText(english['agent_license.ready.button']).click()

  // Entering the agent's own licence first doesn't verify another one.
  await licence(page).fill(own)
  await footer(page).click()
  await expect(footer(page)).toHaveText(english['agent_verification_modal.license_step.send_code'])
  await licence(page).fill(other)
  await footer(page).click()
  await expect(page.getByText(english['agent_verification_modal.warning.mismatch'])).toBeVisible()
  await picture(page, 'mismatch')
  // The mismatch has to be found before a code is requested: two licences were submitted so far,
  // and no `/otp/generate` request may exist.
  expect(codes()).toBe(0)

  await licence(page).fill(own)
  await footer(page).click()
  await expect(footer(page)).toHaveText(english['agent_verification_modal.license_step.send_code'])
  // A double click stands for an impatient agent. Together with leaving the code step and pressing
  // the button again below, it may lead to one request for a code, not two or three.
  await footer(page).dblclick()
  await expect(page.getByTestId('otp_verification_container')).toBeVisible()
  await picture(page, 'code')
  await page.goBack()
  await footer(page).click()
  expect(codes()).toBe(1)
  await page.getByTestId('otp_verification_input_field').fill('123456')
  await expect(page.getByTestId('verified_success_container')).toBeVisible()
  await picture(page, 'success')
  await page.goBack()
  await expect(page.getByText(english['agent_license.ready.button'])).toBeVisible()
  // Listed from the innermost screen outwards, the reverse of `openVerification`. Each Back must
  // reveal the next one, which proves that the finished licence and code steps left no entries in
  // the history.
  for (const below of ['test-account-settings-profile', 'test-more-account-settings', 'test-dashboard-avatar']) {
    await page.goBack()
    await expect(page.getByTestId(below)).toBeVisible()
  }
  await expect(page.getByText(english['verified_agent.postVerification.title'])).toBeVisible()
})

for (const [market, country, texts] of kelvaroMarkets) {
  test(`an agent in ${market} has a listing verified with a document and a photo`, async ({ open, sandbox }) => {
    const page = await open(market)
    const badge = page.getByTestId('test-vl-badge-button').first()
    const add = async (choice: string, file: typeof pdf) => {
      await page.getByTestId('test-vl-upload-block').click()
      // The file chooser event fires during the click, so the wait for it has to be running
      // already.
      const [chooser] = await Promise.all([page.waitForEvent('filechooser'), page.getByText(choice).click()])
      await chooser.setFiles(file)
      // Waiting for the file's name keeps the next upload from starting before this one is listed.
      await expect(page.getByText(file.name)).toBeVisible()
    }
    await signIn(page, `agent.${country}`, texts)
    await page.getByRole('tab', { name: texts['listings.tab'] }).click()
    await expect(badge).toHaveText(texts['vl.badge.eligible'])
    await badge.click()
    const next = page.getByTestId('test-vl-next-button')
    await expect(next).toBeVisible()
    await picture(page, `${market}-introduction`)
    await next.click()
    await add('Choose document', pdf)
    await add('Choose photo', png)
    await picture(page, `${market}-documents`)
    // Back with files already added brings up a question. Declining it must keep the form and its
    // files, as the application is sent from there afterwards.
    await page.goBack()
    await page.getByRole('button', { name: texts['common.no.thanks'] }).click()

    // Only the response is lost, not the application.
    sandbox.faults.plan({ path: '/moderation/v1/applications', kind: 'lost', times: 1 })
    await page.getByTestId('test-vl-send-button').click()
    await expect(page.getByText(texts['vl.sent.title'])).toBeVisible()
    await picture(page, `${market}-sent`)
    await page.getByTestId('test-vl-done-button').click()
    // `badge` is a locator and is looked up again here, so it shows the changed state without a
    // reload by the test.
    await expect(badge).toHaveText(texts['vl.badge.in_review'])
    // The backend received the application although its answer was lost. The agent must see
    // success all the same, and the app must not have posted a second one to get there.
    const sent = sandbox.requests.filter(({ method, path }) => method === 'POST' && path.endsWith('/applications'))
    expect(sent).toHaveLength(1)
  })
}
