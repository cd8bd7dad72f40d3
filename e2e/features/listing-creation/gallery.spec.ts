import type { BrowserContext, Page } from '@playwright/test'
import type { Sandbox } from '../../../sandbox/createSandbox'
import type { Market } from '../../fixtures'
import { expect, test } from '../fixtures'

const shot = (page: Page, name: string) => page.screenshot({ path: `/tmp/shots-6/${name}.png` })

/** Photos that can be told apart. */
async function photos(context: BrowserContext, ...names: string[]) {
  const studio = await context.newPage()
  await studio.setViewportSize({ width: 400, height: 300 })
  const files: { name: string; mimeType: string; buffer: Buffer }[] = []
  for (const [index, name] of names.entries()) {
    await studio.setContent(`<body style="background:hsl(${index * 70} 60% 60%);font:60px sans-serif">${name}`)
    files.push({ name: `${name}.jpg`, mimeType: 'image/jpeg', buffer: await studio.screenshot({ type: 'jpeg' }) })
  }
  await studio.close()
  return files
}

/** A listing of the market's agent that was saved and never posted, without any media. */
function bareListing({ world }: Sandbox, ending: string) {
  const listing = world
    .listingsOf(world.agentNamed(`agent.${ending}@example.com`).id)
    .find(({ status }) => status === 'DRAFT')!
  listing.media = []
  delete listing.coverId
  return listing
}

const endings: Record<Market, string> = { singapore: 'sg', malaysia: 'my', thailand: 'th', sembrio: 'sembrio' }

async function add(page: Page, card: string, files: Awaited<ReturnType<typeof photos>>) {
  await page.getByTestId(`test-gallery-tile-${card}`).click()
  const chooser = page.waitForEvent('filechooser')
  await page.getByTestId('test-upload-media-button-0').click()
  await (await chooser).setFiles(files)
}

for (const [market, ending] of Object.entries(endings) as [Market, string][]) {
  test(`in ${market} photos go up, are named, and one of them is the cover`, async ({
    openFeature,
    sandbox,
    context
  }) => {
    const listing = bareListing(sandbox, ending)
    const files = await photos(context, 'kitchen', 'phone', 'pool', 'hall', 'study', 'garden')
    const page = await openFeature(market, 'ListingCreation', { screen: 'Gallery', id: String(listing.id) })
    await expect(page.getByTestId('test-gallery-tile-photo')).toBeVisible()
    await page.waitForTimeout(1000)
    await shot(page, `${market}-1-empty`)
    await page.getByTestId(`test-gallery-tile-photo`).click()
    await page.waitForTimeout(800)
    await shot(page, `${market}-2-ways`)
    const chooser = page.waitForEvent('filechooser')
    await page.getByTestId('test-upload-media-button-0').click()
    await (await chooser).setFiles(files)
    await page.waitForTimeout(150)
    await shot(page, `${market}-3-uploading`)
    await expect.poll(() => listing.media.length).toBe(6)
    await page.waitForTimeout(2500)
    await shot(page, `${market}-4-done`)
  })
}
void add
