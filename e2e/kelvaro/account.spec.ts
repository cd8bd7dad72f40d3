/*
 * Checks how an agent edits the profile, the newsletter switch and the photo, and what the page
 * says when a request fails, is slow or loses its response. The tests act through the page, then
 * compare what it shows with the sandbox, whose world holds the stored data and whose list of
 * requests shows what was sent. Planned faults apply to requests made after them, so each is set
 * just before the press it is meant for. Two tests also change agents while a request is pending,
 * to prove that nothing of the first agent reaches the second.
 */
import type { Page } from '@playwright/test'
import { expect, kelvaroMarkets, openAccount, signIn, signOut, test, trackRequests } from '../fixtures'
import { english } from '../texts'

const picture = (page: Page, name: string) => page.screenshot({ path: `test-results/screens/account-${name}.png` })
/**
 * Playwright refuses to click a locator that matches several elements, so the last back button is
 * taken when the document holds more than one.
 */
const back = (page: Page) => page.getByTestId('test-back-button').last().click()
const message = (page: Page) => page.getByTestId('test-global-snackbar')

async function openProfile(page: Page, texts = english) {
  await openAccount(page, texts)
  await page.getByTestId('test-more-account-settings').click()
  await page.getByTestId('test-account-settings-profile').click()
}

/**
 * Changes one row through its editor. The editor's own button only puts the text into the profile
 * form; the world changes after the form's save button, test-edit-profile-save, is pressed.
 */
async function editField(page: Page, row: string, text: string) {
  await page.getByTestId(`test-profile-${row}`).click()
  await page.getByTestId('test-value-editor-input').fill(text)
  await page.getByTestId('test-save-cta').click()
  await expect(page.getByTestId(`test-profile-${row}`)).toContainText(text)
}

for (const [market, country, texts] of kelvaroMarkets) {
  test(`an agent in ${market} moves to another agency, and finds the new address after a reload`, async ({
    open,
    sandbox
  }) => {
    const { agencyId } = sandbox.world.agentNamed(`agent.${country}@example.com`)
    // The agency must be in the same country but differ from the present one, or the choice would
    // change nothing.
    const next = sandbox.world.agencies.find(agency => agency.country === country && agency.id !== agencyId)!
    const page = await open(market)
    const dialog = page.getByTestId('alert-dialog')
    const declineDialog = () => dialog.getByRole('button', { name: texts['common.no.thanks'] }).click()
    await signIn(page, `agent.${country}`, texts)
    await openProfile(page, texts)

    await page.getByTestId('test-profile-street').click()
    await page.getByTestId('test-value-editor-input').fill('88 New Road')
    await page.getByTestId('test-value-editor-second-input').fill('Floor 3')
    // Going back with unsaved text raises a question. Declining it keeps the editor open with both
    // texts, so the save below still has something to store.
    await back(page)
    await picture(page, `${market}-unsaved-text`)
    await declineDialog()
    await page.getByTestId('test-save-cta').click()
    await page.getByTestId('test-profile-agency').click()
    await page.getByTestId(`test-dropdown-select-item-${next.id}`).click()
    await expect(page.getByTestId('test-profile-agency')).toContainText(next.name)

    // The browser's own Back must raise the same question for the whole form as the button in the
    // page did for the editor.
    await page.goBack()
    await declineDialog()
    await page.getByTestId('test-edit-profile-save').dblclick()
    await expect(message(page)).toContainText(texts['editprofile.saved'])
    await picture(page, `${market}-saved`)
    // The double press above must lead to a single PUT, so the recorded requests are counted; the
    // message alone would look the same after two.
    expect(
      sandbox.requests.filter(({ method, path }) => method === 'PUT' && path.includes('/agent-api/'))
    ).toHaveLength(1)
    await back(page)
    await expect(page.getByTestId('test-account-settings-profile')).toBeVisible()
    await expect(dialog).toHaveCount(0)

    // The reload drops what the page had in memory, so the street and agency below must come from
    // the stored profile.
    await page.reload()
    await openProfile(page, texts)
    await expect(page.getByTestId('test-profile-street')).toContainText('88 New Road, Floor 3')
    await expect(page.getByTestId('test-profile-agency')).toContainText(next.name)
  })
}

test('after any save, the agent sees the true result, and what was typed is kept', async ({ open, sandbox }) => {
  const agent = sandbox.world.agentNamed('agent.sg@example.com')
  const address = `/agent-api/v1/agent/${agent.id}`
  const page = await open('singapore')
  const save = () => page.getByTestId('test-edit-profile-save').click()
  await signIn(page, 'agent.sg')
  await openProfile(page)
  await editField(page, 'job-title', 'Partner')
  // The wait starts before the reload so that the dialog can't be missed. The reload isn't
  // awaited, since it hangs until the dialog is answered, and dismissing the dialog makes it fail,
  // which the catch absorbs.
  const question = page.waitForEvent('dialog')
  void page.reload().catch(() => undefined)
  expect((await question).type()).toBe('beforeunload')
  await (await question).dismiss()
  await page.getByTestId('test-profile-website').click()
  await page.getByTestId('test-value-editor-input').fill('javascript:alert(1)')
  await page.getByTestId('test-save-cta').click()
  await expect(page.getByText(english['editprofile.website_wrong'])).toBeVisible()
  await page.getByTestId('test-value-editor-input').fill('mine.example')
  // An immediate press would count as a double press.
  await page.waitForTimeout(1000)
  await page.getByTestId('test-save-cta').click()
  await expect(page.getByTestId('test-profile-website')).toContainText('mine.example')
  await page.getByTestId('test-profile-region').click()
  const regions = page.getByTestId('test-dropdown-list-container').getByRole('radio')
  await expect(regions).toHaveCount(5)
  // Capitals still find "West Region", and the five regions shrink to one, so the click below is
  // unambiguous.
  await page.getByLabel(english['common.search']).fill('WEST')
  await page.keyboard.press('Enter')
  await expect(regions).toHaveCount(1)
  await regions.click()
  await expect(page.getByTestId('test-profile-region')).toContainText('West Region')

  // From here the same unsaved form is sent under one failure after another. Each must give its
  // own message and leave the typed values in place, so that the next save can send them again.
  await page.context().setOffline(true)
  await save()
  await expect(message(page)).toContainText(english['editprofile.offline'])
  await page.context().setOffline(false)
  sandbox.faults.plan({ path: address, method: 'PUT', kind: '422', times: 1 })
  await save()
  await expect(message(page)).toContainText(english['editprofile.refused'])
  sandbox.faults.plan({ path: address, method: 'PUT', kind: 'offline', times: 1 })
  await save()
  await expect(message(page)).toContainText(english['editprofile.outcome_unknown'])
  await expect(page.getByTestId('test-profile-job-title')).toContainText('Partner')
  // The agent is the world's own object, so this shows that none of the failed saves changed the
  // stored title.
  expect(agent.jobTitle).not.toBe('Partner')

  // Here the change is stored and only the response is lost, so the page must still report
  // success, unlike in the case before.
  sandbox.faults.plan({ path: address, method: 'PUT', kind: 'lost', times: 1 })
  await save()
  await expect(message(page)).toContainText(english['editprofile.saved'])
  expect(agent.jobTitle).toBe('Partner')
  await back(page)
  await page.getByTestId('test-account-settings-profile').click()
  await expect(page.getByTestId('test-profile-region')).toContainText('West Region')

  await back(page)
  await back(page)
  await page.getByTestId('test-more-newsletters').click()
  const newsletters = page.getByTestId('test-email-newsletter-switch')
  await expect(newsletters).toBeChecked()
  // The failed press must leave the switch on. The fault is used up after one request, so the
  // second press turns it off for good.
  sandbox.faults.plan({ path: '/agent-api/v3/', kind: '500', times: 1 })
  await newsletters.click()
  await expect(message(page)).toContainText(english['email_newsletter.unknown'])
  await expect(newsletters).toBeChecked()
  await newsletters.click()
  await expect(newsletters).not.toBeChecked()
  await page.reload()
  await openAccount(page)
  await page.getByTestId('test-more-newsletters').click()
  await expect(newsletters).not.toBeChecked()
})

test('a slow profile is loaded in the end, and never shown to the next agent', async ({ open, sandbox }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  // Without a number of times the fault lasts until it is cleared, so the first retry fails as
  // well.
  sandbox.faults.plan({ path: '/agent-api/v1/', kind: '500' })
  await page.reload()
  await openProfile(page)
  await page.getByTestId('profile-failure-retry').click()
  await expect(page.getByTestId('profile-failure-retry')).toBeVisible()
  await picture(page, 'profile-failure')
  await expect(page.getByTestId('test-profile-street')).toHaveCount(0)
  sandbox.faults.clear()
  sandbox.faults.plan({ path: '/agent-api/v1/', kind: 'slow:4000', times: 1 })
  // Tracking starts before the retry, so that the slow response is among those awaited after the
  // change of agents.
  const waitForResponses = trackRequests(page, /agent-api\/v1/)
  await page.getByTestId('profile-failure-retry').click()
  await back(page)
  await back(page)
  await signOut(page)
  await signIn(page, 'few.sg')
  await openProfile(page)
  const mobile = page.getByTestId('test-profile-mobile')
  // The first three characters are cut off, so a number like "+6591234567" is looked for as
  // "91234567".
  const own = sandbox.world.agentNamed('few.sg@example.com').phone.slice(3)
  await expect(mobile).toContainText(own)
  await waitForResponses()
  // The same check is repeated once the late response has arrived, since that is the moment when
  // it could replace the second agent's profile.
  await expect(mobile).toContainText(own)
})

test('a new photo appears in the profile at once', async ({ open, sandbox }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await openProfile(page)
  const pencil = page.getByTestId('test-profile-picture-exist')
  const choose = async () => {
    const chooser = page.waitForEvent('filechooser')
    await pencil.click()
    // A small piece of the page itself serves as a real PNG, so the test needs no image file.
    const buffer = await page.screenshot({ clip: { x: 0, y: 0, width: 80, height: 80 } })
    await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer })
  }
  sandbox.faults.plan({ path: '/media/', kind: '500', times: 1 })
  await choose()
  await expect(message(page)).toContainText(english['editprofile.photo_unknown'])
  // The message must have gone before the next attempt, or the check after that attempt could be
  // met by the old one.
  await expect(message(page)).toHaveAttribute('aria-hidden', 'true')
  // Only the response is lost, not the photo.
  sandbox.faults.plan({ path: '*/update-photo', kind: 'lost', times: 1 })
  await choose()
  await expect(page.locator('img[src*="/files/"][src*="me.png"]').last()).toBeVisible()
  await expect(message(page)).toHaveAttribute('aria-hidden', 'true')
  await picture(page, 'photo')

  // The next agent must not get the photo of the one who has just left.
  let release = () => {}
  // The upload waits on this promise until release is called, which happens only after the second
  // agent has signed in.
  const released = new Promise<void>(resolve => {
    release = resolve
  })
  const upload = page.waitForResponse(/\/media\//)
  await page.route(/\/media\//, async route => {
    await released
    // Falling back hands the request to the route handlers registered earlier, instead of sending
    // it straight to the network.
    await route.fallback()
  })
  // The first part of the test has already sent update-photo requests, so only those recorded
  // after this point count.
  const before = sandbox.requests.length
  await choose()
  await back(page)
  await back(page)
  await signOut(page)
  await signIn(page, 'few.sg')
  release()
  await upload
  // A request that must not happen can't be awaited, so it gets a short time in which it would
  // show up.
  await page.waitForTimeout(500)
  expect(sandbox.requests.slice(before).filter(({ path }) => path.endsWith('/update-photo'))).toEqual([])
})
