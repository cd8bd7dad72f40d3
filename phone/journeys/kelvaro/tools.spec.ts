/*
 * Searches for a place in Scoutvale and exports the owners' addresses. The journey ends outside
 * the app, so its proof is that the phone was asked to open a file.
 */
import { test } from '../../fixtures'
import { signIn } from '../signIn'

test.skip(({ market }) => market !== 'singapore', 'Only Singapore has Scoutvale')

test('an agent looks for owners in a place, and shares their addresses', async ({ phone }) => {
  const texts = await signIn(phone)
  await phone.press({ text: texts['tools.title'] })
  await phone.press('test-tools-scoutvale')
  await phone.press('test-scoutvale-get-started')
  await phone.press({ button: 'HDB' })
  await phone.press('test-location-input')
  await phone.type('test-scoutvale-search-input', 'tampines')
  await phone.press({ text: /Tampines Green/ })
  await phone.press('test-scoutvale-show')
  await phone.press('test-scoutvale-export')
  await phone.press('test-scoutvale-export-download')
  // Looks through all opened addresses, so it doesn't matter what else was opened before or after
  // the file.
  await phone.until('the shared file', () => phone.otherApps.opened.some(address => address.startsWith('file:')))
})
