/*
 * Takes one listing through the older editor, from its type to publishing, leaving it once as a
 * draft. On the way the sandbox's package is ended and restored, to show that typed text survives
 * the message about it. The steps depend on each other: the draft saved by the first "Next" is the
 * one reopened, completed and published.
 */
import { fileFlags } from '@sandbox/sembrio/switches'
import { expect, test } from '../fixtures'
import { button, choose, photo } from './editors'
import { storeSession } from './storeSession'

test('the older editor: a house to let goes from "+" to online, and the subscription ends on the way', async ({
  open,
  page,
  sandbox
}) => {
  test.setTimeout(240_000)
  // The switch has to be off before the app opens for the older editor to be used.
  fileFlags(sandbox.world).newListingCreation = false
  await storeSession(page, sandbox)
  const { agent } = sandbox.signIn('agent.sembrio@example.com')
  await open('sembrio')
  await page.getByRole('tab', { name: 'Listings' }).click()
  await button(page, 'Add a listing').click()
  await choose(page, /^For sale or for rent/, 'Rent')
  await button(page, /^Property type/).click()
  await page.getByRole('radio', { name: 'Terrace House', exact: true }).click()
  // A double press must lead to step 2 and not past it.
  await button(page, 'Next').dblclick()
  await expect(page.getByRole('heading', { name: '2. Location' })).toBeVisible()

  // The step appears once it has loaded the listing.
  await page.getByLabel(/^Address/).fill('Jalan Kiara 3')
  const { ends } = agent.package!
  // The package ends while the step is open, so "Back" is the first press to meet it. The old date
  // is kept to be put back.
  agent.package!.ends = '2020-01-01'
  await button(page, 'Back').click()
  await expect(page.getByText(/^Your subscription has ended/)).toBeVisible()
  // Restored before the message is closed, so the agent can go on from the same step.
  agent.package!.ends = ends
  await button(page, 'OK').click()
  await expect(page.getByLabel(/^Address/)).toHaveValue('Jalan Kiara 3')
  await button(page, 'Close').click()
  // The address typed above is dropped here, which is why it is typed again once the draft is
  // reopened.
  await button(page, 'Leave without saving').click()

  // The draft has no place yet, so it is found by its type.
  await page.getByRole('tab', { name: 'Dashboard' }).click()
  await page.getByRole('tab', { name: 'Listings' }).click()
  await page.getByRole('tab', { name: /^Drafts/ }).click()
  // Exactly one draft: neither the double press nor the failed "Back" may have created a second.
  await expect(page.getByRole('link', { name: 'Rent | Terrace House' })).toHaveCount(1)
  await page.getByRole('link', { name: 'Rent | Terrace House' }).click()
  // The type was saved with the draft, so the first step can be passed at once.
  await button(page, 'Next').click()
  await button(page, /^District/).click()
  await page.getByRole('textbox', { name: 'Search for a district' }).fill('petaling')
  await button(page, /^Petaling Jaya/).click()
  await page.getByLabel(/^Address/).fill('Jalan Kiara 3')
  await button(page, 'Next').click()

  await page.getByLabel(/^Monthly rent \(RM\)/).fill('3500')
  // The lookahead skips a label that continues with a colon, as in "Land (sq.ft):".
  await page.getByLabel(/^Land \(sq.ft\)(?!:)/).fill('2400')
  await choose(page, /^Bedrooms/, '3')
  await choose(page, /^Bathrooms/, '2')
  await button(page, 'Next').click()
  await page.getByLabel(/^Headline/).fill('Corner house near the park')
  await page.getByLabel(/^Description in English/).fill('A quiet home near the park.')
  // Not awaited yet, because the chooser opens only with the press below and the wait must already
  // be running.
  const chooser = page.waitForEvent('filechooser')
  await button(page, 'Add photos').click()
  await (await chooser).setFiles({ name: 'front.png', mimeType: 'image/png', buffer: photo })
  await button(page, 'Next').click()
  await page.getByRole('radio', { name: 'Go Standard' }).click()
  await button(page, 'Publish').click()
  await expect(page.getByRole('tab', { name: /^Online/ })).toHaveAttribute('aria-selected', 'true')
  await expect(page.getByRole('group').first()).toContainText('Jalan Kiara 3')
  await button(page, 'Add a listing').click()
  // The next listing starts empty and doesn't take over the type of the one just published.
  await expect(button(page, /^Property type/)).toContainText('Choose')
})
