import { createContainer, transient } from '@core/container/container'
import { ConnectionError, HTTPError, TimeoutError } from '@core/network/errors'
import { createActionAtoms } from '@core/results/createActionAtoms'
import { ObservableUseCase } from '@core/results/ObservableUseCase'
import { failure, type Result, success } from '@core/results/Result'
import { setUpContainer } from '@core/results/rootContainer'
import { initializeI18n } from '@core/translations/i18n'
import {
  createNavigationContainerRef,
  DefaultTheme,
  NavigationContainer,
  type ParamListBase
} from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { signedInContainer } from '@sandbox/testing/signedInContainer'
import { apiModules } from '@service/apiModules'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createStore, Provider } from 'jotai'
import { Text } from 'react-native'
import { Subject } from 'rxjs'
import { AgentProfileRepository } from '../data/AgentProfileRepository'
import { fetchAgents } from '../fetchAgents'
import { en } from '../texts/en'
import { LoadingContainer } from './LoadingContainer'
import { ToastContainer } from './ToastContainer'
import { useSave } from './useSave'

const sandbox = freshSandbox()
const requests: { words: string; responses: Subject<Result<string>> }[] = []

@transient()
class SaveWords extends ObservableUseCase<[string], string> {
  execute(words: string) {
    const responses = new Subject<Result<string>>()
    requests.push({ words, responses })
    return responses
  }
  onException() {}
}
const saveAtoms = createActionAtoms((invoke, _get, words: string) => invoke(SaveWords, words))

function Editor() {
  const save = useSave(saveAtoms)
  return <Text onPress={() => save('my words')}>Save words</Text>
}
const Stack = createNativeStackNavigator<ParamListBase>()
const navigation = createNavigationContainerRef<ParamListBase>()

async function open(container = createContainer()) {
  requests.length = 0
  await initializeI18n('en-SG')
  await fetchAgents()
  const store = createStore()
  setUpContainer(store, container)
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation} theme={DefaultTheme}>
        <Stack.Navigator>
          <Stack.Screen name="Profile">{() => null}</Stack.Screen>
          <Stack.Screen name="Editor" component={Editor} />
        </Stack.Navigator>
      </NavigationContainer>
      <ToastContainer />
      <LoadingContainer />
    </Provider>
  )
  act(() => navigation.navigate('Editor'))
}

const press = () => act(async () => fireEvent.press(screen.getByText('Save words')))
const answer = (result: Result<string>) => act(async () => requests.at(-1)!.responses.next(result))
const currentScreen = () => navigation.getCurrentRoute()?.name
const refusal = (message?: string) =>
  new HTTPError(
    { method: 'PATCH', url: 'https://a.test', headers: new Headers(), timeout: false },
    new Response('', { status: 422 }),
    { error: { message } }
  )

test('a double press saves once, shows a message, and goes back to the profile', async () => {
  await open()
  await press()
  await press()
  expect(requests.map(({ words }) => words)).toEqual(['my words'])
  screen.getByText(en.saving)
  await answer(success('saved'))
  expect(screen.queryByTestId('loading-overlay')).toBeNull()
  screen.getByText(en.saved_successfully)
  expect(currentScreen()).toBe('Profile')
})

test.each([
  ['refused', refusal(), en.failed_to_save_retry],
  ['refused with a reason', refusal('There is room for 90 characters'), 'There is room for 90 characters'],
  ['lost', new TimeoutError(), en.save_unconfirmed],
  ['broken off', new ConnectionError({ cause: new TypeError() }), en.save_unconfirmed],
  ['not sent', new ConnectionError(), en.failed_to_save_offline]
])('a save that was %s can be repeated', async (_, error, text) => {
  await open()
  await press()
  await answer(failure(error))
  screen.getByText(text)
  expect([currentScreen(), screen.queryByTestId('loading-overlay')]).toEqual(['Editor', null])
  await press()
  expect(screen.queryByText(text)).toBeNull()
  await answer(success('saved'))
  expect(currentScreen()).toBe('Profile')
})

test('an agent who has left meanwhile sees the message, and stays on the current screen', async () => {
  await open()
  await press()
  await act(async () => navigation.goBack())
  await act(async () => navigation.navigate('Editor'))
  await answer(success('saved'))
  screen.getByText(en.saved_successfully)
  expect([currentScreen(), screen.queryByTestId('loading-overlay')]).toEqual(['Editor', null])
})

test.each([
  ['before', ['leave', 'fail']],
  ['after', ['fail', 'leave']],
  ['after a refusal that follows', ['fail', 'refuse', 'leave']]
])('the profile is reloaded on leaving %s a lost response', async (_, order) => {
  await open(signedInContainer(sandbox(), 'agent.sg@example.com', ...apiModules))
  const refresh = jest.spyOn(AgentProfileRepository.prototype, 'refreshAgentProfile').mockResolvedValue(true)
  await press()
  for (const step of order) {
    expect(refresh).not.toHaveBeenCalled()
    if (step === 'leave') await act(async () => navigation.goBack())
    if (step === 'refuse') await press()
    if (step !== 'leave') await answer(failure(step === 'fail' ? new TimeoutError() : refusal()))
  }
  expect(refresh).toHaveBeenCalledTimes(1)
  refresh.mockRestore()
})
