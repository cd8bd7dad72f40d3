import { setUpContainer } from '@core/results/rootContainer'
import { initializeI18n } from '@core/translations/i18n'
import type { Sandbox } from '@sandbox/createSandbox'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { signedInContainer } from '@sandbox/testing/signedInContainer'
import { AgentVerifierModule } from '@service/agent-verifier/AgentVerifierModule'
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { createStore, Provider } from 'jotai'
import { fetchVerifiedAgent } from './fetchVerifiedAgent'

const sandbox = freshSandbox()

function signIn({ world }: Sandbox, store: ReturnType<typeof createStore>, name: string) {
  setUpContainer(store, signedInContainer(sandbox(), name, AgentVerifierModule))
  return String(world.agentNamed(name).id)
}

test('an agent sees the next step, and never the status of another agent on the phone', async () => {
  await initializeI18n('en-MY')
  const VerifiedAgent = await fetchVerifiedAgent()
  const store = createStore()
  const withAgent = (agentId: string) => (
    <Provider store={store}>
      <VerifiedAgent agentId={agentId} brand="sbo" agentCountry="my" dorvelleAccountUrl="https://a.test" />
    </Provider>
  )
  const beginner = signIn(sandbox(), store, 'new.sembrio@example.com')
  const view = render(withAgent(beginner))
  expect(screen.queryByText('Become a verified agent')).toBeNull()
  await screen.findByText('Become a verified agent')
  screen.getByText('Fewer than 300 places left')
  fireEvent.press(screen.getByText('Learn more'))
  await screen.findByText('Go to my account')
  view.unmount()

  const verified = signIn(sandbox(), store, 'agent.sembrio@example.com')
  render(withAgent(verified))
  expect(screen.queryByText('Become a verified agent')).toBeNull()
  await screen.findByText('You’re a verified agent')
})

test('nothing is shown if the data can’t be loaded', async () => {
  const VerifiedAgent = await fetchVerifiedAgent()
  const store = createStore()
  signIn(sandbox(), store, 'agent.sembrio@example.com')
  const fetchSpy = jest.spyOn(globalThis, 'fetch')
  render(
    <Provider store={store}>
      <VerifiedAgent agentId="1" brand="sbo" agentCountry="my" dorvelleAccountUrl="https://a.test" />
    </Provider>
  )
  await waitFor(async () => expect((await fetchSpy.mock.results[0]?.value)?.status).toBe(404))
  expect(screen.toJSON()).toBeNull()
})
