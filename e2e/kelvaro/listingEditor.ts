import type { Page } from '@playwright/test'
import type { Sandbox } from '@sandbox/createSandbox'
import { switchFeature } from '@sandbox/services/sf2'

/** The smallest possible PNG. */
const pixel = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64'
)
const photo = (name: string) => ({ name: `${name}.png`, mimeType: 'image/png', buffer: pixel })

export const field = (page: Page, name: string) => page.getByTestId(`test-field-${name}`)
export const goTo = (page: Page, step: string) => page.getByTestId(`test-edit-listing-tab-${step}`).last().click()

export async function addPhotos(page: Page, ...names: string[]) {
  const chooser = page.waitForEvent('filechooser')
  await page.getByTestId('test-add-photos-cta').click()
  await (await chooser).setFiles(names.map(photo))
}

/** Opens a listing from the home screen, by its link. */
export const openByLink = (page: Page, { id }: { id: number }) =>
  page.evaluate(listing => {
    history.pushState(null, '', `/editlisting/${listing}`)
    dispatchEvent(new PopStateEvent('popstate'))
  }, id)

/** Drags a photo to the position of another one. */
export async function dragPhoto(page: Page, from: number, to: number) {
  const photos = page.getByTestId('test-photo')
  const [start, end] = [await photos.nth(from).boundingBox(), await photos.nth(to).boundingBox()]
  await page.mouse.move(start!.x + 20, start!.y + 60)
  await page.mouse.down()
  // Hold the photo first, or it doesn't move.
  await page.waitForTimeout(600)
  await page.mouse.move(end!.x + end!.width / 2, end!.y + end!.height / 2, { steps: 10 })
  await page.waitForTimeout(300)
  await page.mouse.up()
}

/** Returns an agent whose listings open in the older editor. */
export function agentOf({ world }: Sandbox, country: string, name = 'agent') {
  const agent = world.agentNamed(`${name}.${country}@example.com`)!
  for (const flag of ['lcv3-full-rollout', 'listing-creation-v3', 'lcv3-native']) {
    switchFeature(world, agent, flag, false)
  }
  return agent
}
