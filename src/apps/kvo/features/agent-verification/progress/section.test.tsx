import { allowReports } from '@sandbox/testing/allowReports'
import '../../../shell/signedIn'
import { CommonActions, createNavigationContainerRef } from '@react-navigation/native'
import { identityChecks } from '@sandbox/services/identity-checks'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { inKelvaro } from '@sandbox/testing/inKelvaro'
import { signedInStore } from '@sandbox/testing/signedInStore'
import type { KycStatus } from '@service/agent-verifier/KycStatus'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { AppState, Linking } from 'react-native'
import { HOME, VERIFIED_AGENT } from '../../../base/constants/screenNames'
import { fetchMessages } from '../../../base/localization/messages'
import { createScreenStack } from '../../../kit/navigation/createScreenStack'
import type { AppStore } from '../../../stores/AppStore'
import { en } from '../texts/en'
import { AgentVerificationSection } from './AgentVerificationSection'

const sandbox = freshSandbox()
const Empty = () => null
const Modals = createScreenStack({
  [HOME]: { component: AgentVerificationSection },
  [VERIFIED_AGENT]: { component: Empty }
})
const navigation = createNavigationContainerRef()
const alert = { show: jest.fn(), close: jest.fn() }
let store: AppStore
let changeAppState: (state: string) => void

beforeEach(async () => {
  allowReports()
  jest.clearAllMocks()
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener as typeof changeAppState
    return { remove: () => undefined }
  })
  store = await signedInStore('new.sg@example.com')
  store.features.data = { 'verified-agents-apps': true }
})

async function renderSection() {
  render(<Modals />, { wrapper: inKelvaro(store, { texts: await fetchMessages('en'), alert, navigation }) })
}
const reads = () =>
  sandbox().requests.filter(({ method, path }) => method === 'GET' && path.endsWith('/agent/kyc')).length
const settle = (status: KycStatus) => {
  const { world } = sandbox()
  identityChecks(world).statuses.set(world.agentNamed('new.sg@example.com').id, status)
}
const returnToApp = () =>
  act(async () => {
    changeAppState('background')
    changeAppState('active')
  })

test('the identity check opens outside the app once for two presses, and reloads on return', async () => {
  const openOutside = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
  await renderSection()
  const button = await screen.findByText(en['ekyc.pending.button'])
  fireEvent.press(button)
  fireEvent.press(button)
  await waitFor(() => expect(openOutside).toHaveBeenCalledTimes(1))
  expect(openOutside.mock.calls[0]![0]).toMatch(/\/identity-check\//)

  settle('verification_in_progress')
  await returnToApp()
  fireEvent.press(await screen.findByText(en['agent_license.ready.button']))
  expect((navigation.getCurrentRoute() as { name: string } | undefined)?.name).toBe(VERIFIED_AGENT)
})

test('nothing reloads while the licence is being verified, but at once afterwards', async () => {
  settle('verification_in_progress')
  await renderSection()
  fireEvent.press(await screen.findByText(en['agent_license.ready.button']))
  const before = reads()
  await returnToApp()
  expect(reads()).toBe(before)
  await act(async () => navigation.dispatch(CommonActions.goBack()))
  await waitFor(() => expect(reads()).toBe(before + 1))
})

test('failures to load or open are shown, with a way to retry', async () => {
  sandbox().faults.plan({ path: '*/agent/kyc', kind: '500', times: 1 })
  await renderSection()
  fireEvent.press(await screen.findByTestId('agent-verification-failure-retry'))
  sandbox().faults.plan({ path: '*/kyc/initiate', kind: '500', times: 1 })
  fireEvent.press(await screen.findByText(en['ekyc.pending.button']))
  await waitFor(() => expect(alert.show).toHaveBeenCalledWith({ color: 'red', heading: en['ekyc.not_started'] }))
})

test('without the feature there is neither a section nor a request', async () => {
  store.features.data = {}
  await renderSection()
  expect([screen.queryByText(en['agent_verification.title']), reads()]).toEqual([null, 0])
})
