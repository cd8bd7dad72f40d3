/*
 * Serves two external pages from memory, and follows the messages between them and the app that
 * frames them. The first page may talk with the app. Once a link has replaced it in the same
 * frame, the second one must be neither heard nor spoken to.
 */
import { expect, test } from './fixtures'

/**
 * The greeting names the page's own origin, which would read "null" if the frame had been given an
 * opaque one. The echo goes back only to the origin that the message came from.
 */
const others = `<title>Others</title><a href="https://elsewhere.example/">away</a><script>
  parent.postMessage('hello from ' + self.origin, '*')
  addEventListener('message', ({ data, origin }) => parent.postMessage('heard ' + data.action, origin))
</script>`
/**
 * Both messages would show up in the example: the first if the app listened to this page, the
 * second if the app's own message reached it.
 */
const elsewhere = `<script>parent.postMessage('let me in', '*'); addEventListener('message', () => parent.postMessage('overheard', '*'))</script>`

test('web pages can message the app, but can’t read its data', async ({ openPage, page }) => {
  const serve = (address: string, body: string) =>
    page.route(address, route => route.fulfill({ contentType: 'text/html', body }))
  await serve('https://example.com/', others)
  await serve('https://elsewhere.example/', elsewhere)
  await openPage('Web page')

  const text = page.getByTestId('example-A text')
  await expect(text).toContainText('It got: SecurityError, SecurityError, SecurityError, SecurityError')
  await expect(page.getByTestId('example-The app itself')).toContainText('Refused')

  const example = page.getByTestId('example-A page of others')
  await expect(example).toContainText('It said: hello from https://example.com')
  await example.getByRole('button', { name: 'Send' }).click()
  await expect(example).toContainText('heard updateListingsFilters')

  // A link has led to an external page, whose messages the app must ignore.
  const shown = page.frameLocator('iframe[title="A page of others"]')
  // The wait starts before the click, because a navigation that is already over would be missed.
  const loaded = page.waitForEvent('framenavigated', frame => frame.url() === 'https://elsewhere.example/')
  await shown.getByRole('link', { name: 'away' }).click()
  await loaded
  await example.getByRole('button', { name: 'Send' }).click()
  await example.getByRole('button', { name: 'Reload' }).click()
  // The text must match without a gap, so a message from the other page between the echo and the
  // second greeting would fail the test.
  await expect(example).toContainText(
    'It said: hello from https://example.com, heard updateListingsFilters, hello from https://example.com'
  )
})
