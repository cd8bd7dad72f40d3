/*
 * Drags items of a grid and checks the order that the page reports afterwards. Every test presses
 * through a Pointer, which is backed either by mouse events or by raw touch events, so the same
 * steps serve both. A drag is hold, then one or more moves, then up. The pointer stays down until
 * up is called, so each hold needs its up before the next press. Positions are window coordinates,
 * so they hold only while nothing scrolls.
 */
import type { Locator, Page } from '@playwright/test'
import { expect, test } from './fixtures'

type Point = [x: number, y: number]
interface Pointer {
  down(point: Point): Promise<unknown>
  move(point: Point): Promise<unknown>
  up(): Promise<unknown>
}

const mouse = ({ mouse }: Page): Pointer => ({
  async down(point) {
    // The press happens wherever the mouse is, so it has to be moved there first.
    await mouse.move(...point)
    await mouse.down()
  },
  // Five steps give the page a series of move events, not one jump.
  move: point => mouse.move(...point, { steps: 5 }),
  up: () => mouse.up()
})

async function finger(page: Page): Promise<Pointer> {
  // Playwright's own touchscreen can only tap, so held touches go through a DevTools session,
  // which works in Chromium only.
  const session = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...points: Point[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: points.map(([x, y]) => ({ x, y })) })
  return {
    down: point => touch('touchStart', point),
    async move([x, y]) {
      // Each move arrives in two events: a move to [195, 800] sends y 798, then 800.
      await touch('touchMove', [x, y - 2])
      await touch('touchMove', [x, y])
    },
    // A touchEnd event must have an empty list of points.
    up: () => touch('touchEnd')
  }
}

async function middle(item: Locator): Promise<Point> {
  // An item that isn't visible has no box, and the test fails here.
  const { x, y, width, height } = (await item.boundingBox())!
  return [x + width / 2, y + height / 2]
}

/** Holds an item until it can be dragged. */
async function hold(page: Page, pointer: Pointer, item: Locator) {
  await item.scrollIntoViewIfNeeded()
  // Measured after the scrolling, which would make an earlier position wrong.
  await pointer.down(await middle(item))
  await page.waitForTimeout(600)
}

for (const kind of ['finger', 'mouse'] as const) {
  test(`a video can be dragged by ${kind}, and its buttons still work`, async ({ openPage }) => {
    const page = await openPage('Kit: drag grid')
    const pointer = kind === 'mouse' ? mouse(page) : await finger(page)
    const example = page.getByTestId('example-Videos')
    const video = (name: string) => example.getByTestId(`test-${name}`)
    const order = example.getByTestId('test-order')

    await hold(page, pointer, video('Kitchen'))
    // Measured before the drag moves anything: this item makes room later, but the goal must
    // remain its old place.
    const goal = await middle(video('ห้องนอน'))
    // A long press could also scroll the page or select text, so both are recorded to compare
    // during the drag.
    const offset = await page.evaluate(() => [window.scrollY, String(getSelection())])
    await pointer.move(await middle(video('Garden')))
    await pointer.move(goal)
    await page.waitForTimeout(300)
    // The others make room before the video is dropped.
    expect((await middle(video('ห้องนอน')))[1]).toBeLessThan(goal[1] - 50)
    expect(await page.evaluate(() => [window.scrollY, String(getSelection())])).toEqual(offset)
    await pointer.up()
    await expect(order).toHaveText('Garden, ห้องนอน, Kitchen')
    // The list gives the new index of each item in the old order: Kitchen 0 to 2, Garden 1 to 0,
    // ห้องนอน 2 to 1.
    await expect(example.getByTestId('test-said')).toHaveText('0 to 2: 2,0,1')
    expect(await middle(video('Kitchen'))).toEqual(goal)

    // Holding the delete button only picks up the item.
    await hold(page, pointer, video('Kitchen').getByRole('button'))
    await pointer.up()
    await expect(order).toHaveText('Garden, ห้องนอน, Kitchen')
    // Without the wait in hold, the same press counts as a click and deletes the item.
    await pointer.down(await middle(video('Kitchen').getByRole('button')))
    await pointer.up()
    await expect(order).toHaveText('Garden, ห้องนอน')
  })
}

test('an item can be dragged while the page re-renders, past a fixed one', async ({ openPage }) => {
  const page = await openPage('Kit: drag grid')
  const pointer = await finger(page)
  const example = page.getByTestId('example-Photos with a cover, one that stays')
  const photo = (name: string) => example.getByTestId(name)
  await hold(page, pointer, photo('B'))
  await pointer.move(await middle(photo('E')))
  await page.waitForTimeout(500)
  await pointer.up()
  // From ABCDEF, B takes the place of E at index 4. D keeps index 3, so C and E close up around it
  // to 1 and 2.
  await expect(example.getByTestId('test-order')).toHaveText('ACEDBF')
  // The fixed item can't be picked up either.
  await hold(page, pointer, photo('D'))
  await pointer.move(await middle(photo('A')))
  await pointer.up()
  await expect(example.getByTestId('test-order')).toHaveText('ACEDBF')
})

test('a page scrolls under an item held at its edge', async ({ openPage }) => {
  const page = await openPage('Kit: drag grid')
  const pointer = await finger(page)
  const example = page.getByTestId('example-In a page that scrolls')
  const scrolled = () => example.getByTestId('page').evaluate(view => view.scrollTop)
  await example.getByTestId('page').evaluate(view => view.scrollIntoView({ block: 'end' }))
  await hold(page, pointer, example.getByTestId('item-3'))
  // The finger now rests here, so further scrolling has to come from the page itself.
  await pointer.move([195, 800])
  await expect.poll(scrolled).toBeGreaterThan(500)
  // The item stays under the finger.
  const [, y] = await middle(example.getByTestId('item-3'))
  expect(Math.abs(y - 800)).toBeLessThan(50)
  await pointer.move([195, 500])
  // Away from the edge, the scrolling must stop: two readings 300 ms apart have to be equal.
  const rest = await scrolled()
  await page.waitForTimeout(300)
  expect(await scrolled()).toBe(rest)
  await pointer.up()
  await expect(example.getByTestId('test-order')).not.toHaveText(/^1 2 3 /)
})
