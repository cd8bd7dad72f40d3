/*
 * Takes listings through the steps of the editor and compares the sandbox's data with what was
 * typed. The listing objects are live: the sandbox changes them when the app saves, so former
 * values have to be copied first and later ones are often polled. Existing listings of four kinds
 * are edited in each market, a new one is created and posted, and two more tests cover photos and
 * the finer behaviour of the fields.
 */
import type { Page } from '@playwright/test'
import type { Listing } from '@sandbox/data/types'
import { expect, kelvaroMarkets, signIn, test } from '../fixtures'
import { english } from '../texts'
import { chooseAction, findCard, openListings } from './cards'
import { addPhotos, agentOf, dragPhoto, field, goTo, openByLink } from './listingEditor'

const isRoom = ({ details }: Listing) => details?.unitDetails?.rentalType === 'ROOM'

test.slow()

/**
 * The options carry the code of the value in their test ids, so this works in any language.
 */
async function choose(page: Page, name: string, code: string) {
  await field(page, name).click()
  await page.getByTestId(`test-field-${name}-slide-up-select-${code}`).click()
}

/** Kinds of property, each with its group, a field that matters for it, and how that field is saved. */
const kinds: { kind: string; group: string; input: string; saved: (details: Listing['details']) => unknown }[] = [
  { kind: 'flat', group: 'N', input: 'floor', saved: details => details?.location?.address?.floor },
  {
    kind: 'house',
    group: 'L',
    input: 'landSize',
    // The sizes are a list, of which the first entry is compared.
    saved: details => details?.unitDetails?.dimensions?.land?.size?.[0]?.value
  },
  {
    kind: 'room',
    group: 'N',
    input: 'roomSize',
    saved: details => details?.unitDetails?.dimensions?.room?.size?.[0]?.value
  },
  { kind: 'workplace', group: 'C', input: 'parkingSpots', saved: details => details?.unitDetails?.parkingSpots }
]

for (const [market, country, texts] of kelvaroMarkets) {
  for (const { kind, group, input, saved } of kinds) {
    test(`the listing editor in ${market}: a ${kind} is changed in every step, and saved`, async ({
      open,
      sandbox
    }) => {
      const { world } = sandbox
      // Flats and rooms both belong to group N, so the group alone doesn't tell them apart. For a
      // room only listings rented by the room pass, and for the other three kinds only those that
      // aren't.
      const found = world
        .listingsOf(agentOf(sandbox, country).id)
        .filter(each => world.projects.get(each.projectId)!.group === group && isRoom(each) === (kind === 'room'))
      // None of Singapore's houses is active yet.
      const listing = found.find(each => each.status === 'ACT' && !each.isMisplaced) ?? found[0]!
      // The older editor only opens listings created in it.
      Object.assign(listing, { version: 1, status: 'ACT' })
      // Copied as plain numbers, because the listing itself changes during the test. The new price
      // is 100 higher, so it differs from the old one whatever that was.
      const former = { price: listing.price, photos: listing.media.length }
      const price = former.price + 100
      const page = await open(market)
      const picture = (name: string) =>
        page.screenshot({ path: `test-results/screens/editor-${market}-${kind}-${name}.png` })
      await signIn(page, `agent.${country}`, texts)
      await openListings(page, texts)
      const card = await findCard(page, listing, texts)
      await chooseAction(card, 'edit')

      await goTo(page, 'location')
      await field(page, 'maskLocation').click()
      await picture('location')

      await goTo(page, 'details')
      // The same number is typed for each kind, and the kind's own saved function finds it again
      // after saving.
      await field(page, `${input}-input`).fill('12')
      await field(page, 'price-input').fill(String(price))
      await picture('details')

      await goTo(page, 'media')
      await addPhotos(page, 'balcony')
      await expect.poll(() => listing.media.length).toBe(former.photos + 1)
      await picture('media')
      // Buyers see the photo at once, but the price only after the listing is saved.
      expect(listing.price).toBe(former.price)

      await goTo(page, 'summary')
      // The page shows the price with separators, so 1000100 is looked for as 1,000,100.
      await expect(page.getByText(price.toLocaleString('en')).last()).toBeVisible()
      await picture('summary')
      await page.getByTestId('test-summary-save-cta').click()
      // A listing that is also active on the other brand brings up one more question, and saving
      // waits for its answer.
      if (listing.otherBrand?.status === 'ACT') {
        await page.getByRole('button', { name: texts['cross_listing.update_on_sbo_alert_confirm'] }).click()
      }
      // The button disappears when saving is done. The values below are read once, without
      // polling, so they depend on this wait.
      await expect(page.getByTestId('test-summary-save-cta')).toBeHidden()
      expect(listing.price).toBe(price)
      expect(listing.details?.location?.address?.maskLocation).toBe(true)
      // The saved value may be a number or a text, depending on the field, so it is converted
      // before the comparison.
      expect(Number(saved(listing.details))).toBe(12)

      await page.getByTestId('test-back-button').last().click()
      // Going back brings up no question, as nothing is left unsaved.
      await expect(page.getByTestId('alert-dialog')).toBeHidden()
      await expect(card.getByText(price.toLocaleString('en'))).toBeVisible()
    })
  }

  test(`the listing editor in ${market}: a new listing is created and posted`, async ({ open, sandbox }) => {
    const agent = agentOf(sandbox, country)
    const { world } = sandbox
    const project = world.projects.find(each => each.country === country && each.group === 'N' && !each.isUnverified)!
    // Remembers the listing objects themselves, not their ids. A listing is new if it isn't one of
    // them, which relies on the sandbox handing out the same objects each time.
    const known = new Set(world.listingsOf(agent.id))
    // In spite of its type, this gives undefined until the app has saved something, and a check
    // below relies on that.
    const newListing = () => world.listingsOf(agent.id).find(each => !known.has(each))!
    const page = await open(market)
    const picture = (name: string) => page.screenshot({ path: `test-results/screens/editor-${market}-${name}.png` })
    await signIn(page, `agent.${country}`, texts)
    await page.getByTestId('test-home-create-listing').click()

    await field(page, 'location-input').fill(project.name.en)
    await page.getByTestId('test-location-suggestions').getByRole('button').first().click()
    await expect(field(page, 'existingPostalCode')).toBeVisible()
    await expect(page.getByTestId('test-edit-listing-tab-summary')).toBeDisabled()
    await page.getByTestId('test-next-add-details-cta').click()

    // The listing isn't saved without its details.
    const next = page.getByTestId('test-footer-right-button').last()
    // Pressed with the details still empty, this must show the error for the price and create
    // nothing.
    await next.click()
    await expect(field(page, 'price-error')).toBeVisible()
    expect(newListing()).toBeUndefined()
    // Thailand takes another type of listing than the other markets, and its code is checked again
    // after posting.
    await field(page, `listingType-${country === 'th' ? 'OPT' : 'SALE'}`).click()
    await field(page, 'price-input').fill('5250000')
    await choose(page, 'bedrooms', '2')
    await choose(page, 'bathrooms', '1')
    await field(page, 'floor_area-input').fill('900')
    await picture('new-details')
    await next.click()

    await addPhotos(page, 'hall', 'kitchen', 'garden')
    // The photos are uploaded one by one or together, so the count is polled until all three have
    // arrived.
    await expect.poll(() => newListing().media.length).toBe(3)
    await next.click()

    const post = page.getByTestId('test-summary-main-cta')
    await expect(post).toBeEnabled()
    await picture('new-summary')
    if (country === 'my') {
      const sembrio = page.getByTestId('test-publish-on-sbo-cta')
      // Pressing this and then leaving the step and coming back shows that the choice is kept: the
      // button still offers the removed state.
      await sembrio.click()
      await goTo(page, 'media')
      await goTo(page, 'summary')
      await expect(sembrio).toHaveText(texts['common.removed'])
    }
    await post.click()
    if (country === 'th') {
      await page.getByTestId('alert-dialog').getByRole('button', { name: texts['common.confirm'] }).click()
    }
    // Decline the offers for the listing.
    const done = page.getByRole('button', { name: texts['upsell.summary.done'] })
    const without = page.getByTestId('upsell-not-now').or(done)
    // The handler runs whenever an offer is in the way during a later action or assertion, so it
    // works while the next line waits for the card. It doesn't wait for the offer to vanish after
    // its click, since a further one may follow straight away.
    await page.addLocatorHandler(without, () => without.click(), { noWaitAfter: true })
    await expect(page.getByTestId(`test-listing-card-${newListing().id}`)).toBeVisible()
    expect(newListing()).toMatchObject({ status: 'ACT', price: 5_250_000, projectId: project.id })
    if (country === 'th') expect(newListing().details?.listingType?.subTypeCode).toBe('OPT')
    // The copy on the other brand may become active later than the listing itself, so it is
    // polled.
    if (country === 'my') await expect.poll(() => newListing().otherBrand?.status).toBe('ACT')
    const paid = sandbox.requests.filter(({ path }) => path.endsWith('/listing/activate'))
    // One request only: posting must not activate the listing twice.
    expect(paid).toHaveLength(1)
  })
}

test('photos are reordered, a hidden one is appealed, and one waits for the network', async ({
  open,
  context,
  sandbox
}) => {
  const agent = agentOf(sandbox, 'sg')
  const listing = sandbox.world
    .listingsOf(agent.id)
    .find(({ version, status, type }) => version === 1 && status === 'ACT' && type === 'SALE')!
  // The listing needs at least four photos. The name last means the fourth, even if more follow.
  const [first, second, hidden, last] = listing.media
  // The photo is suspended before the app loads the listing, so the page shows it that way from
  // the start.
  Object.assign(hidden!, { status: 'SUSP', suspension: { reason: 'media_suspension_watermark' } })
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await openByLink(page, listing)
  await goTo(page, 'media')

  const photos = page.getByTestId('test-photo')
  await expect(photos.nth(3)).toBeVisible()
  await dragPhoto(page, 3, 0)
  // The dragged photo and the one at its target change places, and the two between them stay.
  // Inserting it in front would have given last, first, second, hidden instead.
  await expect.poll(() => listing.media.slice(0, 4)).toEqual([last, second, hidden, first])

  await page.getByTestId('test-photo-review-cta').first().click()
  await page.getByTestId('test-request-review-comment').click()
  await page.getByTestId('test-request-review-input').fill('That is the name of the building')
  await page.getByTestId('test-request-review-ok').click()
  await page.getByTestId('test-request-review-send').click()
  await expect.poll(() => hidden!.suspension?.appeal).toBe('That is the name of the building')

  // The count is taken before going offline. One more at the end means that the waiting photo was
  // uploaded, and not twice.
  const { length } = listing.media
  await context.setOffline(true)
  await addPhotos(page, 'balcony')
  const again = page.getByTestId('test-netinfo-snackbar').getByRole('button')
  await expect(again).toBeVisible()
  await context.setOffline(false)
  await again.click()
  await expect.poll(() => listing.media.length).toBe(length + 1)
  await expect(page.getByTestId('test-photo-placeholder')).toHaveCount(0)
})

test('every detail has a suitable control, and a longer text survives a press on Back', async ({ open, sandbox }) => {
  const agent = agentOf(sandbox, 'sg')
  const listing = sandbox.world
    .listingsOf(agent.id)
    .find(({ version, status, type }) => version === 1 && status === 'ACT' && type === 'SALE')!
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await openByLink(page, listing)
  await goTo(page, 'details')

  const price = field(page, 'price-input')
  await price.fill('')
  // The digits are typed one at a time because the field adds separators as it goes. With the
  // cursor at the start, a 2 makes 21,250,000, and Delete then removes the 1 behind the cursor,
  // leaving 2,250,000. If formatting moved the cursor, the result would differ.
  await price.pressSequentially('1250000')
  await page.keyboard.press('Home')
  await page.keyboard.type('2')
  await page.keyboard.press('Delete')
  await expect(price).toHaveValue('2,250,000')
  await choose(page, 'bedrooms', '3')
  await field(page, 'floor-input').fill('7-05')
  // Leaving the floor field splits 7-05 into floor 7 and unit 05, and the zero in front is kept.
  await field(page, 'unit-input').focus()
  await expect(field(page, 'floor-input')).toHaveValue('7')
  await expect(field(page, 'unit-input')).toHaveValue('05')
  const question = page.waitForEvent('dialog')
  // The reload can't be awaited here, since the question about unsaved changes holds it up.
  // Dismissing the question cancels the reload, and the rejection that may follow is ignored.
  void page.reload().catch(() => undefined)
  expect((await question).type()).toBe('beforeunload')
  await (await question).dismiss()

  const text = page.getByTestId('test-text-entry-input')
  await field(page, 'description').click()
  await text.fill('Bright & quiet. Near the lake.')
  await page.goBack()
  // Declining the question about leaving returns to the text, which can then be saved as it was
  // typed.
  await page.getByRole('button', { name: english['common.no.thanks'] }).click()
  await page.getByTestId('test-text-entry-save').click()
  await expect(text).toBeHidden()

  await page.getByTestId('test-footer-left-button').last().click()
  // Going back a step saves the details too, so the price arrives without a visit to the summary.
  await expect.poll(() => listing.price).toBe(2_250_000)
  expect(listing).toMatchObject({ bedrooms: 3, description: { en: 'Bright & quiet. Near the lake.' } })
  // Compared as text, so it doesn't matter whether the floor is stored as a number.
  expect(String(listing.floor)).toBe('7')
})
