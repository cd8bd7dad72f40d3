/*
 * Checks opening, searching and filtering leads against a sandbox whose records give the expected
 * results. The tests store a session, read the agent's leads from sandbox.world, and then compare
 * cards, titles and contact buttons with them. Planned faults and held requests create the
 * failures and late responses. The sandbox's records are read again during a test, so they have to
 * be the ones that the app's requests change.
 */
import type { Page } from '@playwright/test'
import { expect, test } from '../fixtures'
import { storeSession } from './storeSession'

const service = '/sembrio/pro/tollick/graphql'
const tab = (page: Page) => page.getByRole('tab', { name: /^Leads/ })
const cards = (page: Page) => page.getByTestId(/^lead-card-/)
const contactButtons = (page: Page) => page.getByTestId(/^lead-details-(call|whatsapp|email)$/)
const back = (page: Page) => page.getByTestId('lead-details-close-button').click()

test('a lead that fails to load stays unread; calls never go to another enquirer', async ({ open, page, sandbox }) => {
  await storeSession(page, sandbox)
  const { agent } = sandbox.signIn('agent.sembrio@example.com')
  // Both leads need a name because the test recognises an opened lead by its heading.
  const [first, second] = sandbox.world.leadsOf(agent.id).filter(({ isRead, name }) => !isRead && name)
  // Counts nameless leads as well, since the number on the tab covers them too.
  const unread = sandbox.world.leadsOf(agent.id).filter(({ isRead }) => !isRead).length
  await open('sembrio')
  await tab(page).click()
  const card = (id: string) => page.getByTestId(`lead-card-${id}`)
  const title = (name: string) => page.getByRole('heading', { name })
  const mark = (id: string) => card(id).getByRole('img', { name: 'Unread' })
  await expect(mark(first!.id)).toBeVisible()

  // Without `times` the fault lasts until clear(), so opening the lead a second time fails as
  // well.
  sandbox.faults.plan({ path: service, kind: '503' })
  await card(first!.id).click()
  const tryAgain = page.getByRole('button', { name: 'Try again' })
  await expect(tryAgain).toBeVisible()
  await back(page)
  await expect(mark(first!.id)).toBeVisible()
  // The failed load must leave the sandbox's own record unread, not just the mark on the card.
  expect(first!.isRead).toBe(false)

  await card(first!.id).click()
  await expect(tryAgain).toBeVisible()
  sandbox.faults.clear()
  await tryAgain.click()
  await expect(title(first!.name!)).toBeVisible()
  // Polls because the record may change a little after the title appears.
  await expect.poll(() => first!.isRead).toBe(true)
  await page.goBack()
  await expect(tab(page)).toContainText(String(unread - 1))
  await expect(mark(first!.id)).toBeHidden()

  // The response for the first lead arrives while the second one is loading.
  const releases = new Map<string, () => void>()
  // Holds back requests that carry an id until the test calls the stored function; others pass at
  // once. fallback() then hands the request to handlers registered earlier, or to the network.
  await page.route(`**${service}`, async route => {
    const { id } = route.request().postDataJSON().variables ?? {}
    if (id) await new Promise<void>(resolve => releases.set(id, resolve))
    await route.fallback()
  })
  // Waits until the request is being held. Before that there is no function in the map to release
  // it with.
  const expectRequest = (id: string) => expect.poll(() => releases.has(id)).toBe(true)
  await card(first!.id).click()
  await expectRequest(first!.id)
  // This lead has been loaded before, yet its contact buttons must stay away while the new request
  // is pending.
  await expect(contactButtons(page)).toHaveCount(0)
  await back(page)
  await card(second!.id).click()
  await expectRequest(second!.id)
  // The wait starts before the release; otherwise the response could arrive unnoticed.
  const late = page.waitForResponse(response => response.request().postData()?.includes(first!.id) === true)
  releases.get(first!.id)!()
  await (await late).finished()
  // A wrong update would need a moment to show. Without this pause the checks below could pass
  // before the page has handled the late response.
  await page.waitForTimeout(300)
  await expect(page.getByRole('progressbar')).toBeVisible()
  await expect(contactButtons(page)).toHaveCount(0)
  releases.get(second!.id)!()
  await expect(title(second!.name!)).toBeVisible()
})

test('every lead can be opened, and answered with the contact details it has', async ({ open, page, sandbox }) => {
  const body = JSON.stringify({ agent: 'agent.sembrio@example.com', name: 'isUnifiedLDMAppEnabled', isOn: true })
  await sandbox.fetch(new Request('http://localhost:4010/_sandbox/features', { method: 'POST', body }))
  await storeSession(page, sandbox)
  const { agent } = sandbox.signIn('agent.sembrio@example.com')
  const leads = sandbox.world.leadsOf(agent.id)
  await open('sembrio')
  await tab(page).click()

  // Opens a lead by its link and compares what it shows. `ways` is compared as a whole list, so
  // number and order count, and an empty list means no contact button. The patterns are tied to
  // the end only, so other text may come before the label.
  const read = async (lead: (typeof leads)[number] | undefined, title: string, ways: string[], isOurs: boolean) => {
    await page.evaluate(to => {
      // pushState changes the address without firing popstate, so the event is sent by hand to
      // tell the app.
      history.pushState(null, '', to)
      window.dispatchEvent(new PopStateEvent('popstate'))
    }, `/pro/v2/lead/${lead!.id}`)
    await expect(page.getByRole('heading', { name: title })).toBeVisible()
    await expect(contactButtons(page)).toHaveText(ways.map(way => new RegExp(`${way}$`)))
    await expect(page.getByRole('link', { name: 'View listing' })).toHaveCount(isOurs ? 1 : 0)
  }
  const all = ['Call', 'WhatsApp', 'Email']
  const nameless = leads.find(({ name, email }) => !name && email)
  await read(nameless, nameless!.email!, all, nameless!.brand === 'sbo' && Boolean(nameless!.listingId))
  const numberless = leads.find(({ name, phone, listingId, brand }) => name && !phone && listingId && brand === 'sbo')
  await read(numberless, numberless!.name!, [], true)
  const named = leads.find(({ whatsappName }) => whatsappName)
  await read(named, named!.whatsappName!, ['WhatsApp'], named!.brand === 'sbo')
  const aboutProfile = leads.find(({ type, email, phone }) => type === 'AGENT_PROFILE' && email && phone)
  await read(aboutProfile, aboutProfile!.name!, all, false)
  // Tells whether the listing also has the status ACT at the other brand. Such leads are passed
  // over below, because that one is expected to have no link to a listing.
  const isOnBoth = (listingId?: number) => sandbox.world.listings.get(listingId)?.otherBrand?.status === 'ACT'
  const kelvaros = leads.find(
    ({ brand, listingId, name, email }) => brand === 'kvo' && listingId && !isOnBoth(listingId) && name && email
  )
  await read(kelvaros, kelvaros!.name!, all, false)

  // Five leads were opened one after another, yet closing once has to lead to the list.
  await back(page)
  await expect(cards(page).first()).toBeVisible()
})

test('an enquirer is found by name, part of a number and email, and only their leads are listed', async ({
  open,
  page,
  sandbox
}) => {
  await storeSession(page, sandbox)
  const { agent } = sandbox.signIn('agent.sembrio@example.com')
  const leads = sandbox.world.leadsOf(agent.id)
  const { name, phone, email } = leads.find(lead => lead.name && lead.phone && lead.email)!
  // Leads with the same phone number count as one enquirer's. Their number is expected whether the
  // search uses the phone or the email.
  const enquirerLeads = leads.filter(lead => lead.phone === phone)
  await open('sembrio')
  await tab(page).click()
  const bar = page.getByTestId('navigate-to-search-button')
  const field = page.getByTestId('leads-search-bar-textfield')
  const found = page.getByTestId('lead-search-enquirer-0-button')

  await bar.click()
  await expect(field).toBeFocused()
  await page.getByRole('tab', { name: 'Enquirer' }).click()
  // Planned before the text is entered, so that the search itself fails and offers another try.
  sandbox.faults.plan({ path: service, kind: '503' })
  await field.fill(name!)
  const tryAgain = page.getByRole('button', { name: 'Try again' })
  await expect(tryAgain).toBeVisible()
  sandbox.faults.clear()
  await tryAgain.click()
  await expect(found).toContainText(email!)
  // Leaving the search clears it.
  await page.goBack()
  await expect(bar).toContainText('Search your leads')

  // The last six characters stand for part of a number: one ending in 456789 is searched as
  // 456789. Either way the bar must then show the enquirer's email.
  for (const text of [phone!.slice(-6), email!]) {
    await bar.click()
    await field.fill(text)
    await expect(found).toContainText(email!)
    await found.click()
    await expect(bar).toHaveText(email!)
    await expect(cards(page)).toHaveCount(enquirerLeads.length)
  }
  await page.getByRole('button', { name: 'Clear the search' }).click()
  // A fifth card shows that the list is no longer narrowed, provided the enquirer has fewer than
  // five leads.
  await expect(cards(page).nth(4)).toBeVisible()
})

test('the filters apply together, once they are confirmed', async ({ open, page, sandbox }) => {
  await storeSession(page, sandbox)
  const { agent } = sandbox.signIn('agent.sembrio@example.com')
  // Hot stands for HOT, and Others for COLD, NEW and OLD. Qualities widen the choice while Agent
  // narrows it: a cold lead from an agent counts, a hot one from elsewhere doesn't.
  const wanted = sandbox.world
    .leadsOf(agent.id)
    .filter(({ quality, isFromAgent }) => ['HOT', 'COLD', 'NEW', 'OLD'].includes(quality) && isFromAgent)
  await open('sembrio')
  await tab(page).click()
  await expect(cards(page).nth(4)).toBeVisible()
  const filter = page.getByRole('button', { name: /^Filters/ })
  const box = (name: string) => page.getByRole('checkbox', { name, exact: true })
  // Only ticks the boxes. Whether the choice takes effect depends on how the caller leaves the
  // screen.
  const choose = async () => {
    await filter.click()
    for (const name of ['Hot', 'Others', 'Agent']) await box(name).press('Space')
  }
  await choose()
  await page.goBack()
  // The whole name is compared, so a remaining “, 3 on” would fail here. Leaving with the back
  // button drops the choice.
  await expect(filter).toHaveAccessibleName('Filters')
  await choose()
  await page.getByRole('button', { name: 'Show leads' }).dblclick()
  await expect(filter).toHaveAccessibleName('Filters, 3 on')
  await expect(cards(page)).toHaveCount(wanted.length)

  await filter.click()
  await expect(box('Others')).toBeChecked()
  await page.getByRole('button', { name: 'Clear filters' }).click()
  await expect(box('Others')).not.toBeChecked()
  // Clearing needs no confirmation: the filters are still off after leaving with the back button.
  await page.goBack()
  await expect(filter).toHaveAccessibleName('Filters')
})
