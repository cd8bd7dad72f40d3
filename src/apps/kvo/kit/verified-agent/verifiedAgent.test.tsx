import '../signedIn'
import { slotsOf } from '@feature/verified-agent/card/kinds'
import { inKelvaro } from '@sandbox/testing/inKelvaro'
import type { AgentKycData } from '@service/agent-verifier/KycApi'
import { KycStatus } from '@service/agent-verifier/KycStatus'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { VERIFIED_AGENT_PAGE } from '../../base/constants/agentVerification'
import { EDIT_PROFILE } from '../../base/constants/screenNames'
import { en } from '../../base/texts/signedIn/en'
import store from '../../stores/AppStore'
import { openURL } from '../links/openURL'
import { handleLinkPress } from './handleLinkPress'
import { VerifiedAgentCardWithModal } from './VerifiedAgentCardWithModal'

jest.mock('../links/openURL')

const renderExample = () =>
  render(<VerifiedAgentCardWithModal cardSize="large" pageTitle={VERIFIED_AGENT_PAGE.ListingManagement} />, {
    wrapper: inKelvaro(store, { texts: en })
  })
const action = () => screen.queryByTestId('test-verified_agent_card_action_button')
const footer = () => screen.queryByTestId('test-verified_agent_card_footer_text')

test('the card shows the agent’s status, and has a button only with a next step', async () => {
  globalThis.fetch = async () => Response.json({ data: { status: KycStatus.Pending, remainingSlots: 0 } })
  renderExample()
  expect(screen.queryByTestId('test-verified_agent_card_container')).toBeNull()
  // The features may load after the first render.
  act(() => {
    store.features.data = { 'verified-agents-apps': true }
  })
  await screen.findByText(en['verified_agent.preEkyc.title'])
  expect(footer()).toHaveTextContent(en.verified_agent_pre_ekyc_card_footer_slots_full)

  const show = (kycData: AgentKycData) =>
    act(() => {
      store.agentVerification.kycData = kycData
    })
  show({ status: KycStatus.Active, remainingSlots: 5 })
  screen.getByText(en['verified_agent.postVerification.title'])
  expect(footer()).toBeNull()
  expect(action()).toBeNull()

  show({ status: KycStatus.LicenseExpired })
  expect(action()).toHaveTextContent(en['verified_agent.action.Reactivate'])
  show({ status: 'unheard of' as KycStatus })
  expect(screen.queryByTestId('test-verified_agent_card_container')).toBeNull()
})

test('the card’s sheet opens the profile editor', () => {
  store.features.data = {}
  store.agentVerification.kycData = { status: KycStatus.Pending }
  renderExample()
  fireEvent.press(action()!)
  fireEvent.press(screen.getByText(en['verified_agent.sheet_action']))
  expect(openURL).toHaveBeenCalledWith(EDIT_PROFILE, { scrollToAgentVerification: true })
})

test.each([
  [300, 'more_than_300_slots'],
  [299, 'between_100_300_slots'],
  [100, 'between_100_300_slots'],
  [99, 'less_than_100_slots'],
  [1, 'less_than_100_slots'],
  [0, 'slots_full']
])('%i slots are %s', (remaining, band) => expect(slotsOf(remaining)).toBe(band))

test('ignores links that no app can open', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No app'))
  handleLinkPress('mailto:help@example.com')
  await act(async () => undefined)
  expect(open).toHaveBeenCalledWith('mailto:help@example.com')
})
