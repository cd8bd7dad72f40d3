/*
 * Opens an agent's profile from the account in each market, starting with a failed load, and
 * follows its share and guidelines actions and the way back. A second test leaves the profile for
 * the ratings and returns to check an unsaved description. Both move through the app by its own
 * buttons or the browser's history, never by reloading, since the replaced share function would
 * not survive that.
 */
import { expect, kelvaroMarkets, signIn, test } from '../fixtures'
import { english } from '../texts'

for (const [market, country, texts] of kelvaroMarkets) {
  test(`the public profile in ${market} opens from the account, and again after a lost connection`, async ({
    open,
    context,
    sandbox
  }) => {
    const page = await open(market)
    const picture = (name: string) => page.screenshot({ path: `test-results/screens/profile-${market}-${name}.png` })
    await signIn(page, `agent.${country}`, texts)
    await page.getByTestId('test-dashboard-avatar').click()
    const profile = page.getByTestId('agent-profile')
    const edit = page.getByTestId('test-account-edit-profile')

    const service = '**/marketplace-bff/bff/agent-profile?**'
    // The route is removed before retry is pressed; otherwise the second attempt would fail in the
    // same way.
    await context.route(service, route => route.abort('connectionfailed'))
    await edit.click()
    const retry = profile.getByRole('button')
    await expect(retry).toHaveCount(1)
    await picture('failure')
    await context.unroute(service)
    await retry.click()

    let shared = ''
    // Code in the page can't set a variable of the test. The exposed function carries the address
    // across, and the replaced navigator.share calls it instead of opening the system's dialog.
    await page.exposeFunction('keepShared', (url: string) => {
      shared = url
    })
    await page.evaluate(() => {
      navigator.share = ({ url } = {}) =>
        (window as unknown as { keepShared: (url?: string) => Promise<void> }).keepShared(url)
    })
    await page.getByTestId('profile-header-action').click()
    // The address arrives asynchronously after the press, hence the polling. Fetching it
    // afterwards proves that the link leads to a page with the agent's name.
    await expect.poll(() => shared).not.toBe('')
    const { fullName } = sandbox.world.agentNamed(`agent.${country}@example.com`)
    expect(await (await sandbox.fetch(new Request(shared))).text()).toContain(fullName)

    const guidelines = page.getByTestId('content-media-guidelines-link')
    await guidelines.scrollIntoViewIfNeeded()
    await picture('sections')
    await guidelines.click()
    await expect(page.getByText('YouTube')).toBeVisible()
    await picture('guidelines')
    // The guidelines lie over the profile, and both have a back button. The last one closes the
    // guidelines, after which the first one leaves the profile.
    await page.getByTestId('profile-back').last().click()
    await page.getByTestId('profile-back').first().click()
    await expect(edit).toBeVisible()
  })
}

test('the ratings lead back to the profile, which has kept what was typed', async ({ open }) => {
  const page = await open('singapore')
  // The section is picked by its content, so that an edit button of another section can't match.
  const about = page.getByTestId('page-section').filter({ has: page.getByTestId('about-attributes') })
  const edit = about.getByTestId('edit-button')
  await signIn(page, 'agent.sg')
  await page.getByTestId('test-dashboard-avatar').click()
  await page.getByTestId('test-account-edit-profile').click()
  await edit.click()
  await page.getByTestId('description-input').fill('Half a thou')
  // The editor is closed without saving, so the text found at the end can only be the kept draft.
  await page.getByTestId('nav-header-close-button').click()
  await page.getByTestId('about-attribute-0').click()
  await expect(page.getByText(english['agent_rating_review.title'], { exact: true })).toBeVisible()
  await page.goBack()
  await edit.click()
  await expect(page.getByTestId('description-input')).toHaveValue('Half a thou')
})
