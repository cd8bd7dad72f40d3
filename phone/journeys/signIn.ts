import { english, thai } from '../../e2e/texts'
import type { Phone } from '../Phone'

const endings = { singapore: 'sg', malaysia: 'my', thailand: 'th', sembrio: 'sembrio' }
const nameOf = ({ market }: Phone, kind = 'agent') => `${kind}.${endings[market]}@example.com`

/** An agent as the sandbox knows them. */
export const agentOf = (phone: Phone, kind?: string) => phone.sandbox.world.agentNamed(nameOf(phone, kind))

/** After a sign-out, neither a record nor a cookie nor a file tells of the agent. */
export async function seeNothingKept(phone: Phone, kind?: string): Promise<void> {
  const { id, email, fullName, phone: number } = agentOf(phone, kind)
  // Tokens begin with the last one.
  const traces = [String(id), email, fullName, number, 'eyJ']
  await phone.until('records without the agent', () => !traces.some(trace => phone.memory.text.includes(trace)))
  await phone.until('the end of the files', () => phone.files.stored.size === 0)
}

/** Signs in from the first screen to the home screen; gives what the Kelvaro flavour says in this market. */
export async function signIn(phone: Phone): Promise<typeof english> {
  await phone.type('test-username', nameOf(phone))
  await phone.type('test-password', 'Dorvelle1')
  await phone.press('test-sign-in')
  // Some markets introduce the app first.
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
  // The question lies in front of the button, and has the same word.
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
