/*
 * Drags photos by their handles with the mouse and checks the order that follows. The order is
 * read from where the tiles are on the screen, so a swap that is shown briefly and then taken back
 * can be seen, too.
 */
import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

/** Drags a photo by its handle onto another one's. */
async function drag(page: Page, from: string, to: string) {
  const handleOf = async (id: string) => {
    const { x, y, width, height } = (await page.getByTestId(id).first().boundingBox())!
    // Aims 28 points in from the lower right corner of the tile.
    return [x + width - 28, y + height - 28] as const
  }
  // Both points are measured before the drag, because the tiles may move once it has begun.
  const [start, end] = [await handleOf(from), await handleOf(to)]
  await page.mouse.move(...start)
  await page.mouse.down()
  // Holds still before the first move, and again over the target, so that picking up and swapping
  // aren't cut short.
  await page.waitForTimeout(500)
  await page.mouse.move(...end, { steps: 15 })
  await page.waitForTimeout(300)
  await page.mouse.up()
}

const orderOf = (page: Page, id: string) =>
  page.getByTestId(new RegExp(`^test-${id}-item-`)).evaluateAll(tiles =>
    tiles
      .map(tile => ({ tile, box: tile.getBoundingClientRect() }))
      .sort((one, other) => one.box.top - other.box.top || one.box.left - other.box.left)
      .map(({ tile }) => tile.getAttribute('data-testid')?.split('-').pop())
      .join('')
  )

// The mouse only reaches what is inside the window, so both tiles of a drag have to fit into it.
test.use({ viewport: { width: 390, height: 1400 } })

test('two photos can be swapped by their handles, and return after an error', async ({ openPage }) => {
  const page = await openPage('Gallery: sections')
  await page.getByTestId('test-photos-item-1').first().waitFor()
  await page.waitForTimeout(1000)
  await drag(page, 'test-photos-item-1', 'test-photos-item-4')
  // Places count from 0, so photos 1 and 4 trade places 0 and 3 while the others stay.
  await expect(page.getByTestId('moved').first()).toHaveText('0 to 3: 4,2,3,1,5,6,7')

  await page.getByTestId('test-refused-item-4').scrollIntoViewIfNeeded()
  await drag(page, 'test-refused-item-1', 'test-refused-item-4')
  // The swap shows first and is undone after the error, so the two waits have to stay in this
  // order.
  await expect.poll(() => orderOf(page, 'refused')).toBe('4231')
  await expect.poll(() => orderOf(page, 'refused')).toBe('1234')
})
