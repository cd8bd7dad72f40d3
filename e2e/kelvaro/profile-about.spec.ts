/*
 * Drives the editor for the description, links and languages in a browser, against a sandbox whose
 * world can be read directly. One test per market makes a complete edit and then reads the page
 * that buyers get. The last test takes one text through a refused, a lost and a late save, and
 * then checks that a draft doesn't reach the next agent who signs in. Requests are caught by
 * routes on the shared pattern, and each route has to be removed before the next case starts.
 */
import { en } from '@feature/agents/texts/en'
import type { Page, Route } from '@playwright/test'
import { expect, kelvaroMarkets, signIn, signOut, test } from '../fixtures'

const update = /agent-profile\/update\b/

async function openProfile(page: Page) {
  await page.getByTestId('test-dashboard-avatar').click()
  await page.getByTestId('test-account-edit-profile').click()
  await expect(page.getByTestId('about-attributes')).toBeVisible()
}

/**
 * Other sections use the same test id and edit button, so the section is found by the attributes
 * it contains.
 */
const aboutSection = (page: Page) =>
  page.getByTestId('page-section').filter({ has: page.getByTestId('about-attributes') })
const editAll = (page: Page) => aboutSection(page).getByTestId('edit-button').click()
const save = (page: Page) => page.getByTestId('save-about-details')

for (const [market, country, texts] of kelvaroMarkets) {
  test(`an agent in ${market} changes the description, a link and the languages`, async ({
    open,
    context,
    sandbox
  }) => {
    const page = await open(market)
    const picture = (name: string) => page.screenshot({ path: `test-results/screens/about-${market}-${name}.png` })
    await signIn(page, `agent.${country}`, texts)
    await openProfile(page)
    await aboutSection(page).scrollIntoViewIfNeeded()
    await picture('section')
    await editAll(page)
    // The phone number is there on purpose: further down, the profile has to show it cut to its
    // first digit.
    await page.getByTestId('description-input').fill('ดูแลย่านนี้มา 12 ปี Call 9123 4567')
    await page.getByTestId('remove-language-1').click()
    const website = page.getByTestId('social-link-input-website')
    await website.fill('jo')
    await expect(page.getByTestId('social-link-error-website')).toBeVisible()
    await save(page).click()
    await expect(page.getByTestId('toast')).toContainText('https://')
    await picture('wrong-link')
    await website.fill('https://jo.example')

    const changes: object[] = []
    // Holding each request for half a second keeps the overlay up long enough to be seen, and lets
    // the second click of the double click land during the save.
    await context.route(update, async route => {
      changes.push(route.request().postDataJSON())
      await new Promise(resolve => setTimeout(resolve, 500))
      await route.fallback()
    })
    await save(page).dblclick()
    await expect(page.getByTestId('loading-overlay')).toBeVisible()
    await expect(page.getByTestId('about-bio')).toContainText('ดูแลย่านนี้มา 12 ปี Call9*****')
    await expect(page.getByTestId('loading-overlay')).toHaveCount(0)
    // Two bodies in this order, although save was clicked twice: the description and links go
    // first, the languages after them. This check doesn't retry, so it has to come after the
    // overlay has gone.
    expect(changes.map(change => Object.keys(change))).toEqual([['aboutYou', 'socialProfiles'], ['languageIds']])
    await picture('saved')

    const { id } = sandbox.world.agentNamed(`agent.${country}@example.com`)
    const buyers = await sandbox.fetch(new Request(`http://localhost:4010/marketplace-web/agent/${id}`))
    const text = await buyers.text()
    expect(text).toContain('ดูแลย่านนี้มา 12 ปี')
    expect(text).toContain('https://jo.example')
  })
}

test('texts survive an error and a lost save, and aren’t shown to others', async ({ open, context, sandbox }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await openProfile(page)
  await editAll(page)
  const description = page.getByTestId('description-input')
  await description.fill('I know every block in Bedok')

  // The header lets a page from another origin read the 422. Without it the browser would report a
  // network error, which has a different message here.
  const reject = (route: Route) =>
    route.fulfill({ status: 422, json: {}, headers: { 'access-control-allow-origin': '*' } })
  await context.route(update, reject)
  await save(page).click()
  await expect(page.getByText(en.failed_to_save, { exact: true })).toBeVisible()
  await context.unroute(update, reject)

  // The service may still be working on it.
  const lose = (route: Route) => route.abort('connectionfailed')
  await context.route(update, lose)
  await save(page).click()
  await expect(page.getByText(en.save_unconfirmed, { exact: true })).toBeVisible()
  await expect(description).toHaveValue('I know every block in Bedok')
  await context.unroute(update, lose)

  // The promise runs its callback at once, so release is already the real resolver when the route
  // is set up.
  let release = () => {}
  const released = new Promise<void>(resolve => {
    release = resolve
  })
  const hold = async (route: Route) => {
    await released
    await route.fallback()
  }
  await context.route(update, hold)
  await save(page).click()
  await expect(page.getByTestId('loading-overlay')).toBeVisible()
  // The agent leaves the editor while the save is held, so the answer arrives on a different
  // screen.
  await page.goBack()
  release()
  await expect(page.getByText(en.saved_successfully)).toBeVisible()
  await expect(page.getByTestId('loading-overlay')).toHaveCount(0)
  await expect(page.getByTestId('about-bio')).toHaveText('I know every block in Bedok')

  // After going back by mistake, the text is still there.
  await editAll(page)
  await description.fill('Half a thou')
  await page.getByTestId('nav-header-close-button').click()
  await editAll(page)
  await expect(description).toHaveValue('Half a thou')
  await page.getByTestId('nav-header-close-button').click()

  await page.getByTestId('profile-back').click()
  await page.getByTestId('confirmation-modal-confirm-button').click()
  await page.goBack()
  await signOut(page)
  await signIn(page, 'agent.my')
  await openProfile(page)
  await editAll(page)
  // The locator is looked up afresh, so it finds the second agent's field, which must hold that
  // agent's stored text and not the draft.
  await expect(description).toHaveValue(sandbox.world.agentNamed('agent.my@example.com').about)
})
