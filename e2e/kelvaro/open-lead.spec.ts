/*
 * Follows leads from the list to their details and compares the page with the sandbox's own
 * records. A test picks a lead or an agent out of sandbox.world, acts in the page, and in the call
 * tests reads the same object again to see what the server side has recorded. Those tests end in a
 * second page of the same browser context, which starts the app anew with the stored session. The
 * others take a label through its whole life, and catch the address that the app opens for a
 * message to an enquirer.
 */
import type { Page } from '@playwright/test'
import { expect, kelvaroMarkets, signIn, test } from '../fixtures'
import { waitTwoMinutes } from './cards'

/**
 * The offline test stands outside the loops and opens Singapore, so the first market has to be one
 * with the same texts.
 */
const [, , texts] = kelvaroMarkets[0]
const called = texts['leads.call']

for (const [market, ending, texts] of kelvaroMarkets) {
  test(`${market}: a lead that is opened and called is read and contacted, also at the next start`, async ({
    open,
    context,
    sandbox
  }) => {
    // The app starts twice.
    test.slow()
    const agent = sandbox.world.agentNamed(`agent.${ending}@example.com`)
    // Unread, so that the change can be seen; with a phone number for the call button; with a name
    // to find the card by.
    const lead = sandbox.world.leadsOf(agent.id).find(({ isRead, phone, name }) => !isRead && phone && name)!
    const page = await open(market)
    await signIn(page, `agent.${ending}`, texts)
    // The page is a parameter because the same steps run again in the second page.
    const openLead = async (page: Page) => {
      await page.getByRole('tab', { name: texts['leads.tab'] }).click()
      // The pattern is anchored at both ends, so it matches "test-lead-card-12" but no longer id
      // that begins the same way.
      await page
        .getByTestId('test-leads')
        .getByTestId(/^test-lead-card-\d+$/)
        .filter({ hasText: lead.name })
        .first()
        .click()
    }
    await openLead(page)
    await expect(page.getByTestId('test-lead-details-name')).toHaveText(lead.name!)
    await expect(page.getByTestId('test-lead-details-contacted')).toBeHidden()
    await page.screenshot({ path: `test-results/screens/lead-${ending}.png` })
    await page.getByRole('button', { name: texts['leads.call'], exact: true }).click()
    await expect(page.getByTestId('test-lead-details-contacted')).toBeVisible()
    // This check reads the sandbox's object once and doesn't retry, so it has to follow the wait
    // for the contacted mark.
    expect(lead).toMatchObject({ isRead: true, isContacted: true })

    // Chromium's dialog about the call blocks presses on the first page.
    const again = await context.newPage()
    // Pages of one context share cookies and local storage, so no second sign-in is needed.
    await again.goto(page.url())
    await openLead(again)
    await expect(again.getByTestId('test-lead-details-contacted')).toBeVisible()
  })
}

test('a call made offline counts as a contact once the connection is back', async ({ open, sandbox, context }) => {
  const agent = sandbox.world.agentNamed('agent.sg@example.com')
  // The steps below press the first card, so the lead found here must also be the one at the top
  // of the list.
  const lead = sandbox.world.leadsOf(agent.id).find(({ isContacted, phone }) => !isContacted && phone)!
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  const openLead = async (page: Page) => {
    await page.getByRole('tab', { name: texts['leads.tab'] }).click()
    await page.getByTestId('test-leads').getByTestId('test-lead-card-0').click()
    const call = page.getByRole('button', { name: called, exact: true })
    await expect(call).toBeVisible()
    // The button is handed back only once it is visible, so the details are on the screen before
    // the connection is cut.
    return call
  }
  const call = await openLead(page)
  await context.setOffline(true)
  await call.click()
  // Gives a request time to arrive if one were sent after all. Checked at once, the value would be
  // false in any case.
  await page.waitForTimeout(500)
  expect(lead.isContacted).toBe(false)
  await context.setOffline(false)
  // The app sends the contact at some moment after the connection returns, so the record is
  // polled.
  await expect.poll(() => lead.isContacted).toBe(true)

  // Chromium's dialog about the call blocks presses on the first page.
  const again = await context.newPage()
  await again.goto(page.url())
  await openLead(again)
  await expect(again.getByTestId('test-lead-details-contacted')).toBeVisible()
  expect(lead.isContacted).toBe(true)
})

for (const [market, ending, texts] of kelvaroMarkets) {
  test(`${market}: a label is created, set, renamed and deleted`, async ({ open, sandbox }) => {
    const page = await open(market)
    await signIn(page, `agent.${ending}`, texts)
    await page.getByRole('tab', { name: texts['leads.tab'] }).click()
    await page.getByTestId('test-leads').getByTestId('test-lead-card-0').click()
    const labels = page.getByTestId('test-lead-labels')
    await labels.getByRole('button', { name: texts['lead.labels.choose'] }).click()

    // Locators are looked up again at every use. That is why choice, manage, editor, name and save
    // still work when the sheets are opened a second and third time.
    const choice = page.getByTestId('test-add-labels').first()
    await choice.getByRole('button', { name: texts['lead.menu.labels'] }).click()
    const manage = page.getByTestId('test-manage-labels')
    await manage.getByRole('button', { name: texts['lead.labels.create'] }).click()
    const editor = page.getByTestId('test-create-label').first()
    const name = editor.getByTestId('test-label-name')
    const save = editor.getByRole('button', { name: texts['common.save'] })
    // The names differ from an existing label only in details: the English one mixes upper and
    // lower case, and the Thai one, in a script without case, starts with a space. Both must still
    // count as duplicates.
    await name.fill(ending === 'th' ? ' ติดตามต่อ' : 'follow UP')
    await expect(editor.getByText(texts['lead.labels.label_duplicate_name_error'])).toBeVisible()
    await name.fill('Call back')
    await editor.getByRole('radio', { name: texts['lead.labels.colour.red.primary'], exact: true }).click()
    await page.screenshot({ path: `test-results/screens/label-${ending}-new.png` })

    // Only the first save fails. The editor stays open with the name and colour, so the second
    // press sends them again without new input.
    sandbox.faults.plan({ path: '/lead-management/v2/lead-management/labels', kind: '503', times: 1 })
    await save.click()
    await expect(page.getByText(texts['lead.labels.unknown'])).toBeVisible()
    await waitTwoMinutes(page)
    await save.click()
    await expect(manage.getByText('Call back')).toBeVisible()
    await page.screenshot({ path: `test-results/screens/labels-${ending}.png` })

    await manage.getByRole('button', { name: texts['common.back'], exact: true }).click()
    // Creating a label doesn't set it for the lead. This press ticks it, and the save below
    // applies the choice.
    await choice.getByRole('checkbox', { name: 'Call back' }).click()
    await page.screenshot({ path: `test-results/screens/labels-${ending}-choice.png` })
    await choice.getByRole('button', { name: texts['common.save'] }).click()
    await expect(labels).toContainText('Call back')

    await labels.getByRole('button', { name: texts['lead.labels.choose'] }).click()
    await choice.getByRole('button', { name: texts['lead.menu.labels'] }).click()
    // The button's name contains the label's name, so the placeholder is filled in to hit this
    // label and no other.
    await manage.getByRole('button', { name: texts['lead.labels.change_name'].replace('{name}', 'Call back') }).click()
    await name.fill('Called')
    await save.click()
    await manage.getByRole('button', { name: texts['common.back'], exact: true }).click()
    // The choice is left with the back button, not saved: a new name must reach the lead's labels
    // without that.
    await choice.getByRole('button', { name: texts['common.back'], exact: true }).click()
    await expect(labels).toContainText('Called')

    await labels.getByRole('button', { name: texts['lead.labels.choose'] }).click()
    await choice.getByRole('button', { name: texts['lead.menu.labels'] }).click()
    await manage.getByRole('button', { name: texts['lead.labels.delete_name'].replace('{name}', 'Called') }).click()
    const question = page.getByRole('dialog', { name: texts['lead.labels.delete.label'] })
    await page.screenshot({ path: `test-results/screens/label-${ending}-delete.png` })
    // The search is limited to the question, because the list behind it has delete buttons too.
    await question.getByRole('button', { name: texts['common.delete'] }).click()
    await expect(manage.getByText('Called')).toBeHidden()
    await manage.getByRole('button', { name: texts['common.back'], exact: true }).click()
    await choice.getByRole('button', { name: texts['common.back'], exact: true }).click()
    await expect(labels).not.toContainText('Called')
  })
}

test('in Malaysia an enquirer of the other marketplace is sent a link to the listing there', async ({
  open,
  sandbox
}) => {
  const { world } = sandbox
  const lead = world.leadsOf(world.agentNamed('agent.my@example.com').id).find(({ brand, type, phone, ...each }) => {
    // A listing without otherBrand gives undefined, which isn't 'ACT' either, so it qualifies just
    // like one whose other brand has a different status.
    const isElsewhereAlone = world.listings.get(each.listingId!)?.otherBrand?.status !== 'ACT'
    return brand === 'sbo' && type === 'AGENT_LISTING' && phone && each.email && isElsewhereAlone
  })!
  const page = await open('malaysia')
  await signIn(page, 'agent.my')
  await page.getByRole('tab', { name: texts['leads.tab'] }).click()
  await page.getByTestId('test-lead-screen-search').click()
  await page.getByTestId('test-lead-search-tabs').getByText(texts['lead.search.tab.enquirer']).click()
  await page.getByTestId('test-lead-search-input').fill(lead.email!)
  await page.getByTestId('test-search-card-0').click()
  const id = String(lead.listingId)
  await expect(page.getByTestId('test-lead-search-result')).toBeVisible()
  // One enquirer can have several leads, so the card is chosen by the title of the listing.
  await page
    .getByTestId('test-leads')
    .getByTestId(/^test-lead-card-\d+$/)
    .filter({ hasText: world.listings.get(lead.listingId!)!.title.en })
    .first()
    .click()
  await expect(page.getByTestId('test-lead-details-listing-facts')).toContainText('Sembrio')

  // Replaces window.open so that no outside page is loaded and the address is kept on the body,
  // where the test can read it. Returning a window keeps the result from looking like a blocked
  // popup. A reload would undo this, so it comes right before the press.
  await page.evaluate(() => {
    window.open = address => {
      document.body.dataset.opened = String(address)
      return window
    }
  })
  await page.getByRole('button', { name: texts['leads.floating_bar.whatsapp'], exact: true }).click()
  const address = decodeURIComponent((await page.locator('body').getAttribute('data-opened')) ?? '')
  // 60 is Malaysia's calling code. The message must contain an address of the other marketplace
  // with this listing's id, and the "s" flag lets the dot cross line breaks in the message.
  expect(address).toMatch(new RegExp(`^https://wa.me/60\\d+\\?text=.*sembrio-web\\S*/${id}`, 's'))
})
