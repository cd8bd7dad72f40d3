import type { Locator, Page } from '@playwright/test'
import { fileFlags } from '@sandbox/sembrio/switches'
import { expect, test } from '../fixtures'
import { button, choose, photo } from './editors'
import { storeSession } from './storeSession'

async function addPhotos(page: Page, count: number) {
  const photos = page.getByRole('button', { name: /^Delete: Photo/ })
  const add = page.getByRole('button', { name: /^Add (more|photos)/ }).first()
  // The step may still be loading its photos.
  await expect(add).toBeVisible()
  const before = await photos.count()
  const chooser = page.waitForEvent('filechooser')
  await add.click()
  const files = Array.from({ length: count }, (_, index) => `${before + index}.png`)
  await (await chooser).setFiles(files.map(name => ({ name, mimeType: 'image/png', buffer: photo })))
  await expect(photos).toHaveCount(before + count)
}

/** Drags the first photo to the third place, then moves it back by one with the keyboard. */
async function movePhotos(page: Page) {
  const photos = page.getByRole('button', { name: /^Photo \d/ })
  const order = () =>
    photos
      .locator('img')
      .evaluateAll(images => images.flatMap(image => /[^/]+\.jpg/.exec((image as HTMLImageElement).src) ?? []))
  // Wait until all photos are uploaded.
  await expect.poll(order).toHaveLength(4)
  await photos.first().scrollIntoViewIfNeeded()
  const [first, second, third, fourth] = await order()
  const middleOf = async (photo: Locator) => {
    const { x, y, width, height } = (await photo.boundingBox())!
    return [x + width / 2, y + height / 2] as const
  }
  const goal = await middleOf(photos.nth(2))
  await page.mouse.move(...(await middleOf(photos.first())))
  await page.mouse.down()
  await page.waitForTimeout(600)
  await page.mouse.move(...goal, { steps: 10 })
  await page.mouse.up()
  await expect.poll(order).toEqual([second, third, first, fourth])
  await photos.nth(2).press('Shift+ArrowLeft')
  await expect.poll(order).toEqual([second, first, third, fourth])
}

/** Lets the next listing go online, but loses the response. */
const loseResponse = (page: Page) =>
  page.route('**/pro/tollick/graphql', async (route, request) => {
    if (!request.postData()?.includes('publishListing')) return route.fallback()
    await route.fallback({ headers: { ...(await request.allHeaders()), 'x-sandbox-fault': 'lost' } })
  })

test('a flat goes from "+" to online on both marketplaces, and is paid once', async ({
  open,
  page,
  context,
  sandbox
}) => {
  test.setTimeout(240_000)
  await storeSession(page, sandbox)
  const { credits } = sandbox.signIn('agent.sembrio@example.com').agent
  await open('sembrio')
  await page.getByRole('tab', { name: 'Listings' }).click()
  await button(page, 'Add a listing').click()
  await page.getByRole('button', { name: /^Search for the location/ }).click()
  await page.getByRole('textbox', { name: 'Search for the location' }).fill('Menara Selasih')
  await page
    .getByRole('button', { name: /Menara Selasih/ })
    .first()
    .click()
  await button(page, 'Next').click()

  await choose(page, /^For sale or for rent/, 'Sale')
  await page.getByLabel(/^Price \(RM\)/).fill('800000')
  await page.getByLabel(/^Built-up \(sq.ft\)(?!:)/).fill('1200')
  await choose(page, /^Bedrooms/, '3')
  await choose(page, /^Bathrooms/, '2')
  await choose(page, /^Car parks/, '1')
  await button(page, 'Next').click()

  await page.getByLabel(/^Headline/).fill('Corner unit with a view')
  await page.getByLabel(/^Description in English/).fill('A quiet home near the park.')
  await addPhotos(page, 4)
  await movePhotos(page)
  await button(page, 'Next').click()

  // There are too few photos for a premium listing, so its card leads to the step that adds them.
  await page.getByText('Add photos').first().click()
  await addPhotos(page, 1)
  await button(page, 'Next').click()
  await page.getByRole('radio', { name: 'Go Premium' }).click()
  await page.getByRole('checkbox', { name: /^Also publish on/ }).click()

  const before = { ...credits }
  await button(page, 'Publish').click()
  const question = page.getByText(/^Your listing goes online as Premium\./)
  await expect(question).toContainText('It also goes live on Kelvaro.')
  const cost = Number(/tier: (\d+)/.exec(await question.innerText())?.[1])
  await context.setOffline(true)
  await button(page, 'Confirm').click()
  await expect(page.getByText('You’re offline.')).toBeVisible()
  await button(page, 'OK').click()
  await context.setOffline(false)
  expect(credits).toEqual(before)

  await loseResponse(page)
  await button(page, 'Publish').click()
  await button(page, 'Confirm').dblclick()
  const card = page.getByRole('group').first()
  await expect(card).toContainText('Menara Selasih')
  await expect(card).toContainText('Premium')
  expect(before.featuredCredit - credits.featuredCredit).toBe(cost)
  // The next listing starts empty.
  await button(page, 'Add a listing').click()
  await expect(page.getByRole('button', { name: /^Search for the location/ })).not.toContainText('Menara')
})

test('the older editor: a draft goes online from its last step', async ({ open, page, sandbox }) => {
  test.setTimeout(240_000)
  fileFlags(sandbox.world).newListingCreation = false
  await storeSession(page, sandbox)
  const { agent } = sandbox.signIn('agent.sembrio@example.com')
  const drafts = () => sandbox.world.listingsOf(agent.id).filter(({ status }) => status === 'DRAFT').length
  const before = drafts()
  await open('sembrio')
  await page.getByRole('tab', { name: 'Listings' }).click()
  await page.getByRole('tab', { name: /^Drafts/ }).click()
  await page.getByRole('group').first().getByRole('link').first().click()
  await button(page, 'All steps').click()
  await page.getByRole('radio', { name: /^5\./ }).click()
  await page.getByRole('radio', { name: 'Go Standard' }).click()
  await button(page, 'Publish').click()
  await expect(page.getByRole('tab', { name: /^Online/ })).toHaveAttribute('aria-selected', 'true')
  expect(drafts()).toBe(before - 1)
})
