import { english, thai } from '../../e2e/texts'
import type { Phone } from '../Phone'

const endings = { singapore: 'sg', malaysia: 'my', thailand: 'th', sembrio: 'sembrio' }
const nameOf = ({ market }: Phone, kind = 'agent') => `${kind}.${endings[market]}@example.com`

/** Returns the agent's record in the sandbox. */
export const agentOf = (phone: Phone, kind?: string) => phone.sandbox.world.agentNamed(nameOf(phone, kind))

/** Checks that no stored value, cookie or file identifies the agent after a sign-out. */
export async function expectNoAgentData(phone: Phone, kind?: string): Promise<void> {
  const { id, email, fullName, phone: number } = agentOf(phone, kind)
  // All tokens begin with "eyJ".
  const traces = [String(id), email, fullName, number, 'eyJ']
  await phone.until('the agent’s records to be deleted', () => !traces.some(trace => phone.memory.text.includes(trace)))
  await phone.until('the files to be deleted', () => phone.files.stored.size === 0)
}

/** Signs in, and waits for the home screen. Resolves to the Kelvaro texts of this market. */
export async function signIn(phone: Phone): Promise<typeof english> {
  await phone.type('test-username', nameOf(phone))
  await phone.type('test-password', 'Dorvelle1')
  await phone.press('test-sign-in')
  // Some markets show an introduction first.
  for (;;) {
    const found = await phone.see(/^test-(home|onboarding-cta)$/)
    if (found.props.testID === 'test-home') return phone.market === 'thailand' ? thai : english
    await phone.press('test-onboarding-cta')
  }
}

/** Signs out from the home screen. */
export async function signOut(phone: Phone, texts: typeof english): Promise<void> {
  await phone.press('test-dashboard-avatar')
  await phone.press('test-more-sign-out')
  // The confirmation is in front of the button, and has the same text.
  await phone.see('alert-dialog')
  await phone.press({ text: texts['more.sign_out'] })
  await phone.see('test-username')
}

/** Signs in to Sembrio. */
export async function logIn(phone: Phone, kind?: string): Promise<void> {
  await phone.press('login-button')
  await phone.type('email-input', nameOf(phone, kind))
  await phone.type('password-input', 'Dorvelle1')
  await phone.press('submit-login-button')
  await phone.see({ text: 'Dashboard' })
}

/** Signs out of Sembrio. */
export async function logOut(phone: Phone): Promise<void> {
  await phone.press('navigation-menu-button')
  await phone.press({ text: 'My profile' })
  await phone.press({ text: 'Log out' })
  await phone.answer('YES')
}
