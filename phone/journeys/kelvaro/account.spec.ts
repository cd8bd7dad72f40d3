import { expect, test } from '../../fixtures'
import { agentOf, signIn } from '../signIn'

test('an agent changes the description in their public profile', async ({ phone }) => {
  await signIn(phone)
  await phone.press('test-dashboard-avatar')
  await phone.press('test-account-edit-profile')
  await phone.press('edit-button', 'about-attributes')
  await phone.type('description-input', 'At home in this quarter for 12 years')
  await phone.press('save-about-details')
  await phone.see({ text: /At home in this quarter/ })
  const { id } = agentOf(phone)
  const page = await phone.sandbox.fetch(new Request(`http://localhost:4010/marketplace-web/agent/${id}`))
  expect(await page.text()).toContain('At home in this quarter')
})

test('an agent signs out', async ({ phone }) => {
  const texts = await signIn(phone)
  await phone.press('test-dashboard-avatar')
  await phone.press('test-more-sign-out')
  // The question lies in front of the button, and has the same word.
  await phone.see('alert-dialog')
  await phone.press({ text: texts['more.sign_out'] })
  await phone.see('test-username')
})
