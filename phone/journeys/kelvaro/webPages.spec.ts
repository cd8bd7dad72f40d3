/*
 * Follows links from a marketplace page and checks where each one ends up. `follow` tells whether
 * the page itself may go to the address. If it gives false, the app has taken over, and the test
 * looks for the address in `opened` or for a change of screen. The order matters, because each
 * check reads the latest opened address or the page left by the link before.
 */
import { expect, test } from '../../fixtures'
import { signIn } from '../signIn'

test('links in a marketplace page open the apps they belong to', async ({ phone }) => {
  const { opened } = phone.otherApps
  const portal = 'http://localhost:4010/agent-web'
  await signIn(phone)
  await phone.press('test-dashboard-avatar')
  await phone.press('test-more-billing')
  expect(await phone.follow(`${portal}/invoices/2041`)).toBe(false)
  await phone.until('the receipt', () => opened.at(-1)?.endsWith('.pdf'))
  for (const place of ['page', 'window'] as const) {
    expect(await phone.follow('https://wa.me/6591234567?text=Hello', place)).toBe(false)
    // In the second round, the last entry is the call from the first, so this waits for a new
    // chat.
    await phone.until('the chat', () => opened.at(-1)?.startsWith('whatsapp:'))
    await phone.follow('tel:+6561234567', place)
    await phone.until('the call', () => opened.at(-1) === 'tel:+6561234567')
  }
  await phone.follow('https://elsewhere.example/tour', 'window')
  await phone.until('the browser', () => opened.at(-1) === 'https://elsewhere.example/tour')

  expect(await phone.follow('https://elsewhere.example/tour', 'frame')).toBe(true)
  // A page in a frame is allowed to load, but must not replace the title of the page around it.
  expect(phone.shows({ text: 'elsewhere.example' })).toBe(false)
  expect(await phone.follow('https://elsewhere.example/tour')).toBe(true)
  await phone.see({ text: 'elsewhere.example' })
  const nextPage = `${portal}/v2/billing/receipts?page=2`
  expect(await phone.follow(nextPage)).toBe(true)
  await phone.gone({ text: 'elsewhere.example' })
  // The app must have kept the whole address, including the page number in its query.
  expect(await phone.endPage()).toBe(nextPage)

  // The app has its own screen for the listings, so the page must not load them, and the billing
  // page closes.
  expect(await phone.follow(`${portal}/listing_management`)).toBe(false)
  await phone.gone({ text: 'Billing receipts' })
})
