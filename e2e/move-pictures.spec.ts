/*
 * Runs one scenario, `movePhotos`, against four listing editors that each test opens in its own
 * way. `listingOf` first rewrites a listing in the sandbox to have the photos A to E, so an order
 * can be written as a string such as "ABCDE". The scenario moves photos by touch, by keyboard and
 * by a button for screen readers, and compares the order on the page with the one in the sandbox.
 * The `Editor` options cover the differences: when an editor saves, where a photo is gripped and
 * how a drop rearranges the rest.
 */
import type { Page } from '@playwright/test'
import type { Sandbox } from '@sandbox/createSandbox'
import type { Listing } from '@sandbox/data/types'
import { fileFlags } from '@sandbox/sembrio/switches'
import { expect, signIn, test } from './fixtures'
import { isFocusVisible } from './isFocusVisible'
import { agentOf, goTo, openByLink } from './kelvaro/listingEditor'
import { button } from './sembrio/editors'
import { storeSession } from './sembrio/storeSession'

test.slow()
test.use({ actionTimeout: 60_000 })

/** Returns a listing of the agent with five photos, "A" to "E". The first one is the cover. */
function listingOf({ world }: Sandbox, agent: string, status: string) {
  // The listing is changed in place in the sandbox's world, so this has to run before the app
  // loads it.
  const all = world.listingsOf(world.agentNamed(`${agent}@example.com`).id)
  const photosOf = ({ media }: Listing) => media.filter(({ kind }) => kind === 'photo')
  // Borrows real photo records from a listing that has at least five; the chosen listing may have
  // fewer.
  const photos = photosOf(all.find(each => photosOf(each).length > 4)!)
  const listing = all.find(each => each.status === status && each.version === 1 && !each.isMisplaced)!
  listing.media = [...'ABCDE'].map((caption, index) => ({ ...photos[index]!, id: 990_000_001 + index, caption }))
  // The cover has to be the id given to "A". The unusual price makes the listing's card
  // recognisable, as "543,210" in the last test.
  Object.assign(listing, { coverId: 990_000_001, price: 543_210 })
  return listing
}

/**
 * The position is left open, so the locator keeps pointing to the same photo after it has moved.
 */
const photo = (page: Page, name: string) => page.getByLabel(new RegExp(`^Photo \\d: ${name}$`))

/** Returns the photos in the order on the page. */
const shown = async (page: Page) => {
  const labels = await page.getByLabel(/^Photo \d: \w$/).evaluateAll(photos =>
    photos
      .map(each => ({ each, place: each.getBoundingClientRect() }))
      .sort((one, other) => one.place.top - other.place.top || one.place.left - other.place.left)
      .map(({ each }) => each.getAttribute('aria-label')!)
  )
  return labels.map(label => label.at(-1)).join('')
}

/**
 * Sends raw touch events through the DevTools protocol, since Playwright's own touchscreen can tap
 * but not drag. This ties the tests to Chromium.
 */
async function dragByFinger(page: Page, name: string, goal: string, hasHandle: boolean) {
  const session = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints })
  const placeOf = async (each: string) => {
    const { x, y, width, height } = (await photo(page, each).boundingBox())!
    // With a handle, the finger goes 28 pixels inside the bottom right corner; without one, to the
    // middle of the photo.
    return hasHandle ? { x: x + width - 28, y: y + height - 28 } : { x: x + width / 2, y: y + height / 2 }
  }
  await photo(page, goal).scrollIntoViewIfNeeded()
  await photo(page, name).scrollIntoViewIfNeeded()
  // Wait until the photo can be touched. A layer that has just closed still protects it from stray presses.
  await photo(page, name).click({ trial: true })
  // Measured after all scrolling, because the boxes are relative to the viewport and an earlier
  // measurement would be out of date.
  const [from, to] = [await placeOf(name), await placeOf(goal)]
  await touch('touchStart', from)
  // The finger rests before it moves, so that the gesture can be told from a scroll.
  await page.waitForTimeout(600)
  // Intermediate points let the page follow the finger. From x = 100 to x = 300 they are 160, 220,
  // 280 and 300.
  for (const part of [0.3, 0.6, 0.9, 1])
    await touch('touchMove', { x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part })
  // The others have made room, so the visible order is the one that will be saved.
  await page.waitForTimeout(400)
  // The protocol expects an end event without touch points.
  await touch('touchEnd')
}

interface Editor {
  page: Page
  sandbox: Sandbox
  listing: Listing
  /** Saves the step, in editors that don't save each move. */
  save?: () => Promise<void>
  /** Path of the request, in editors that save each move. */
  path?: string
  hasHandle?: boolean
  /** Order after photo B was dragged onto photo D. */
  afterDrag?: string
}

/**
 * Every step builds on the order left by the one before. The defaults fit an editor that saves
 * each move, is gripped in the middle and lets B and D swap places; "ACDBE" would instead mean
 * that B was inserted behind D.
 */
async function movePhotos({
  page,
  sandbox,
  listing,
  save,
  path = '*/media/order',
  hasHandle = false,
  afterDrag = 'ADCBE'
}: Editor) {
  // Reads the sandbox's listing at each call, so it gives what the service has stored at that
  // moment.
  const saved = () => listing.media.map(({ caption }) => caption).join('')
  // Waits for the page, then for the service if moves are saved at once. The page is read a second
  // time because a late answer could have put an older order back.
  const isInOrder = async (order: string) => {
    await expect.poll(() => shown(page)).toBe(order)
    if (!save) await expect.poll(saved).toBe(order)
    expect(await shown(page)).toBe(order)
  }
  await isInOrder('ABCDE')
  await dragByFinger(page, 'B', 'D', hasHandle)
  await isInOrder(afterDrag)

  // Move the photo by keyboard, faster than the service responds.
  sandbox.faults.plan({ path, kind: 'slow:3000' })
  const moved = photo(page, 'E')
  await moved.focus()
  await page.keyboard.press('Shift+ArrowLeft')
  await page.keyboard.press('Shift+ArrowLeft')
  // The fifth photo is left out, as it is E, the one being moved. From "ADCBE", two steps to the
  // left give "ADECB".
  const [first, second, third, fourth] = afterDrag
  const order = `${first}${second}E${third}${fourth}`
  // Read without polling: the page must show the new order while the service is still being slow.
  expect(await shown(page)).toBe(order)
  if (!save) {
    // The service first stores the result of the first key press, "ADCEB". The page must not jump
    // back to that state while the second move is under way.
    await expect.poll(saved).toBe(`${first}${second}${third}E${fourth}`)
    await page.waitForTimeout(1500)
    expect(await shown(page)).toBe(order)
  }
  // Attached is enough, since an announcement for screen readers needn't be visible.
  await expect(page.getByText('Place 3 of 5')).toBeAttached()
  await expect(moved).toBeFocused()
  await isInOrder(order)
  await expect.poll(() => page.evaluate(isFocusVisible)).toBe(true)
  await expect(moved).toBeFocused()
  sandbox.faults.clear()

  // Screen readers press buttons that aren't visible. Another photo becomes the cover.
  await page.getByRole('button', { name: 'Move back: Photo 1: A' }).dispatchEvent('click')
  // "ADECB" becomes "DAECB", so D takes over the first place from the cover A.
  await isInOrder(`${second}AE${third}${fourth}`)
  await expect(page.getByText('Place 2 of 5')).toBeAttached()
  // Editors that save by step write everything here. The comparison after it then holds for both
  // kinds.
  await save?.()
  await expect.poll(saved).toBe(`${second}AE${third}${fourth}`)
}

test('photos are moved by finger, keys and screen reader: Kelvaro’s older editor', async ({ open, sandbox }) => {
  agentOf(sandbox, 'sg')
  const listing = listingOf(sandbox, 'agent.sg', 'ACT')
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await openByLink(page, listing)
  await goTo(page, 'media')
  await movePhotos({ page, sandbox, listing })
})

test('photos are moved by finger, keys and screen reader: the seven steps', async ({ open, sandbox }) => {
  const listing = listingOf(sandbox, 'agent.sg', 'ACT')
  const page = await open('singapore', `/Lcv3Screen?listingId=${listing.id}&listingStatus=ACT&x=?link=`)
  await signIn(page, 'agent.sg')
  await page.getByRole('button', { name: 'Your progress' }).click()
  await page.getByTestId('test-progress-tab-gallery').click()
  await movePhotos({ page, sandbox, listing, hasHandle: true })
})

test('photos are moved by finger, keys and screen reader: the editor of both flavours', async ({ open, sandbox }) => {
  const listing = listingOf(sandbox, 'agent.sg', 'ACT')
  // Links open listings with an older version in the older editor.
  listing.version = 3
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await openByLink(page, listing)
  // Presses the primary button until the photos appear, so the test doesn't depend on how many
  // steps come before them.
  await expect(async () => {
    await page.getByTestId('test-footer-primary-button').last().click()
    await expect(photo(page, 'A')).toBeVisible({ timeout: 1000 })
  }).toPass()
  await movePhotos({ page, sandbox, listing, path: '*/v1/listings/*', hasHandle: true })
})

test('photos are moved by finger, keys and screen reader: Sembrio’s own editor', async ({ open, page, sandbox }) => {
  fileFlags(sandbox.world).newListingCreation = false
  const listing = listingOf(sandbox, 'agent.sembrio', 'DRAFT')
  await storeSession(page, sandbox)
  await open('sembrio')
  await page.getByRole('tab', { name: 'Listings' }).click()
  await page.getByRole('tab', { name: /^Drafts/ }).click()
  await page.getByRole('group').filter({ hasText: '543,210' }).getByRole('link').first().click()
  await button(page, 'All steps').click()
  await page.getByRole('radio', { name: /^4\./ }).click()
  // Passing `save` makes the scenario skip the comparisons with the service until Next has been
  // pressed.
  await movePhotos({ page, sandbox, listing, save: () => button(page, 'Next').click(), afterDrag: 'ACDBE' })
})
