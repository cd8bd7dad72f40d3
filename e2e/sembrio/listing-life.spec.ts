/*
 * Takes one listing through its whole life and compares the app with the sandbox after the steps.
 * The order matters, because an action starts from the tab and state the one before left behind:
 * offline, online, extended, readvertised, upgraded, copied, and the copy deleted. The list is
 * first narrowed to one building, so that cards and tab counts can be compared with that
 * building's records.
 */
import { expect, test } from '../fixtures'
import { storeSession } from './storeSession'

const tabs = { Online: 'ACT', Offline: 'SUSP', Expired: 'EXP', Drafts: 'DRAFT' }

// Runs the same steps with the feature switched on and off; the results must not differ.
for (const isOn of [true, false]) {
  test(`${isOn ? 'newer' : 'older'} screens: after every action on a listing, list, counts, overview and balance agree`, async ({
    open,
    page,
    sandbox
  }) => {
    test.setTimeout(240_000)
    const body = JSON.stringify({ name: 'newListingCreation', isOn })
    await sandbox.fetch(new Request('http://localhost:4010/_sandbox/features', { method: 'POST', body }))
    await storeSession(page, sandbox)
    const { agent } = sandbox.signIn('agent.sembrio@example.com')
    // This object is read again after the actions and has to show the new balance, which is why a
    // copy is taken below for comparison.
    const { credits } = agent
    const listing = sandbox.world.listingsOf(agent.id).find(({ id }) => id === 36100225)!
    const building = sandbox.world.projects.get(listing.projectId)!.name.en
    // Filters afresh on each call, so it gives the sandbox's state at that moment.
    const inBuilding = (status: string) =>
      sandbox.world.listingsOf(agent.id).filter(each => each.projectId === listing.projectId && each.status === status)
    const button = (name: string) => page.getByRole('button', { name, exact: true })
    // Looked up again at each use: after a change of tab it means the first matching card there.
    const card = page.getByRole('group', { name: building }).first()
    const expectMessage = async (text: string) => {
      await expect(page.getByText(text)).toBeVisible()
      // The message must also go away by itself before the next step starts.
      await expect(page.getByText(text)).toBeHidden()
    }
    /** Checks that the list of a status has exactly its listings, and that the tabs agree. */
    const expectCounts = async (tab: keyof typeof tabs) => {
      await page.getByRole('tab', { name: tab }).click()
      await expect(page.getByRole('group', { name: building })).toHaveCount(inBuilding(tabs[tab]).length)
      for (const [name, status] of Object.entries(tabs)) {
        // The label and number are joined without a space: three listings online give “Online3”.
        await expect(page.getByRole('tab', { name })).toHaveText(`${name}${inBuilding(status).length}`)
      }
    }

    await open('sembrio')
    await page.getByRole('tab', { name: 'Listings' }).click()
    await button('Search your listings').click()
    await page.getByRole('textbox', { name: 'Search your listings' }).pressSequentially(building)
    await page.getByRole('button', { name: `${building} - ` }).click()
    await expectCounts('Online')

    await card.getByRole('link').click()
    await button('More actions').last().click()
    await button('Take offline').click()
    // Confirmations are pressed twice in quick succession, and the action must still run once.
    await button('Take it offline').dblclick()
    await expectMessage('Your listing is offline.')
    await expect(page.getByRole('heading', { name: 'Offline' })).toBeVisible()
    await page.goBack()
    await expectCounts('Offline')

    const before = { ...credits }
    await card.getByRole('button', { name: 'Reactivate' }).click()
    await button('Reactivate').last().click()
    await button('Confirm').dblclick()
    await expectMessage('Your listing is online.')
    await expectCounts('Online')
    // Reactivating is free here, so none of the balances may have changed.
    expect(credits).toEqual(before)

    // Keeps the old date, as the listing's own field is overwritten by the extension.
    const { expires } = listing
    await card.getByRole('button', { name: 'More actions' }).click()
    await button('Extend').click()
    await button('Confirm').dblclick()
    await expectMessage('Your listing will stay online longer.')
    expect(listing.expires! > expires!).toBe(true)
    expect(credits.listingCredit).toBeLessThan(before.listingCredit)

    await card.getByRole('button', { name: 'Readvertise' }).click()
    await button('Confirm').dblclick()
    await expectMessage('Your listing is back at the top of its tier.')
    expect(credits.adCredit).toBeLessThan(before.adCredit)

    await card.getByRole('button', { name: 'Upgrade' }).click()
    await page.getByRole('radio', { name: 'Go Premium' }).first().click()
    await button('Confirm upgrade').click()
    await button('Confirm').dblclick()
    await expectMessage('Your listing has its new tier.')
    await expect(card).toContainText('Premium')
    expect(credits.featuredCredit).toBeLessThan(before.featuredCredit)

    await card.getByRole('button', { name: 'Copy' }).click()
    await button('Copy it').dblclick()
    await expectMessage('Your listing has been copied to your drafts.')
    // Exactly one draft shows that the double press made one copy. It also requires that the
    // building had no drafts before.
    expect(inBuilding('DRAFT')).toHaveLength(1)
    await expectCounts('Drafts')
    await card.getByRole('button', { name: 'Delete' }).click()
    // The card's button has the same name as the one that confirms; the latter comes last in the
    // document.
    await button('Delete').last().dblclick()
    await expectMessage('Your listing has been deleted.')
    await expectCounts('Drafts')
    expect(inBuilding('DRAFT')).toHaveLength(0)

    await page.getByRole('tab', { name: 'Dashboard' }).click()
    // The dashboard has to show the balances as they are after all the spending. Exact matching
    // keeps 12 from being found in 120.
    for (const count of [credits.listingCredit, credits.featuredCredit, credits.adCredit]) {
      await expect(page.getByText(String(count), { exact: true }).first()).toBeVisible()
    }
  })
}
