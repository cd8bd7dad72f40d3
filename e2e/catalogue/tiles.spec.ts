/*
 * Runs one journey over radio and checkbox tiles for each package, mixing touch and keyboard on
 * the same page.
 */
import { expect, test } from './fixtures'

for (const name of ['kelvaro', 'listingCreation']) {
  test(`tiles by touch and by keyboard: ${name}`, async ({ openPage }) => {
    const page = await openPage('Tiles', { package: name })
    const group = page.getByTestId('example-One of many')
    const unit = group.getByRole('radio', { name: 'Entire unit' })
    const room = group.getByRole('radio', { name: 'Room only' })
    const photos = page.getByRole('checkbox', { name: 'Photos' })

    // Measured before the tap, so that a tile which moves or grows when it is chosen fails the
    // comparison below.
    const place = await room.boundingBox()
    await room.tap()
    await expect(room).toBeChecked()
    await expect(unit).not.toBeChecked()
    expect(await room.boundingBox()).toEqual(place)

    // The arrow key only has to move the focus here; the choice is checked after Space.
    await page.keyboard.press('ArrowLeft')
    await expect(unit).toBeFocused()
    await page.keyboard.press('Space')
    await expect(unit).toBeChecked()

    // Photos must start out checked, since the first tap is expected to clear it.
    await photos.tap()
    await expect(photos).not.toBeChecked()
    await photos.press('Space')
    await expect(photos).toBeChecked()
  })
}
