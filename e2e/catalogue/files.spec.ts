/*
 * Chooses files and downloads one through the browser's own events, with pictures that exist only
 * in memory. Two of three photos are accepted, an example without room takes none, and sharing
 * saves a text file.
 */
import { expect, test } from './fixtures'

const photo = (name: string) => ({ name, mimeType: 'image/png', buffer: Buffer.from('no real picture') })

test('files are chosen within their limit, and shared ones are saved', async ({ openPage }) => {
  const page = await openPage('Files')
  const photos = page.getByTestId('example-Photos')
  // The wait starts before the click, because the event could otherwise pass before anything
  // listens for it.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), photos.getByRole('button').click()])
  await chooser.setFiles(['front.png', 'kitchen.png', 'bath.png'].map(photo))
  await expect(photos).toContainText('front.png, kitchen.png; left out: 1')

  const full = page.getByTestId('example-No room left')
  await full.getByRole('button').click()
  await expect(full).toContainText('chosen: 0')

  const share = page.getByTestId('example-Share').getByRole('button')
  const [file] = await Promise.all([page.waitForEvent('download'), share.click()])
  expect(file.suggestedFilename()).toBe('R-2026-7.txt')
  const parts: Buffer[] = []
  // The download arrives as a stream, so its parts are collected before the text is compared.
  for await (const part of await file.createReadStream()) parts.push(part)
  expect(Buffer.concat(parts).toString()).toBe('Receipt')
})
