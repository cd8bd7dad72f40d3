/*
 * Opens the first lead and calls the enquirer, then checks both ends: the phone was asked to open
 * one tel: address, and the service counts one more contacted lead.
 */
import { expect, test } from '../../fixtures'
import { agentOf, signIn } from '../signIn'

test('an agent opens a lead, and calls the enquirer', async ({ phone }) => {
  const texts = await signIn(phone)
  const leads = phone.sandbox.world.leadsOf(agentOf(phone).id)
  const contacted = () => leads.filter(({ isContacted }) => isContacted).length
  // Some leads may have been contacted already, so the test compares with this count.
  const before = contacted()
  await phone.press({ text: texts['leads.tab'] })
  await phone.press('test-lead-card-0')
  await phone.see('test-lead-details-name')
  await phone.press({ text: texts['leads.call'] })
  await phone.see('test-lead-details-contacted')
  expect(phone.otherApps.opened).toEqual([expect.stringMatching(/^tel:/)])
  await phone.until('the contact in the service', () => contacted() === before + 1)
})
