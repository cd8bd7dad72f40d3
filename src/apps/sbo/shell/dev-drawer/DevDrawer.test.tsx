import { DebugApiEnvironmentRecord } from '@core/environment/DebugApiEnvironmentRecord'
import { settings } from '@platform/build/settings'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { useAppContext } from '../../base/app-context/AppContext'
import { Application } from '../../base/services/Application'
import { init } from '../../base/texts/init'
import { useDev } from '../../stores/developer/useDev'
import { AppLauncher } from '../AppLauncher'
import { CustomVersionChecker } from '../start/CustomVersionChecker'

/** A minimal app that shows its back end and fetch policy. */
function MockApp() {
  const { uri, fetchPolicy } = useAppContext().apolloClientConfig
  const { register } = useDev()
  return <Text onPress={register}>{`${uri} ${fetchPolicy}`}</Text>
}
jest.mock('../ApolloInitiator', () => ({ ApolloInitiator: () => <MockApp /> }))

const own = globalThis.fetch
const hosts = { production: 'https://live', staging: 'https://stage', integration: 'https://dev' }
beforeAll(async () => {
  await init()
  const addresses = Object.entries(hosts).map(([environment, all]) => [environment, { all }])
  jest.replaceProperty(settings, 'addresses', { sembrio: Object.fromEntries(addresses) })
})

const insets = { top: 0, right: 0, bottom: 0, left: 0 }
const begin = async () => {
  const app = render(
    <SafeAreaProvider initialMetrics={{ insets, frame: { x: 0, y: 0, width: 390, height: 844 } }}>
      <AppLauncher />
    </SafeAreaProvider>
  )
  await act(() => new Promise(resolve => setTimeout(resolve, 100)))
  return app
}
const backEnd = () => screen.getByText(/graphql/).props.children as string
const press = (name: string) => fireEvent.press(screen.getByText(name))

test('other builds only have production, without drawer and logger', async () => {
  const isInternal = jest.replaceProperty(Application, 'isInternal', false)
  const app = await begin()
  expect(backEnd()).toBe('https://live/pro/tollick/graphql no-cache')
  fireEvent.press(screen.getByText(/graphql/))
  expect(screen.queryByLabelText('Developer options')).toBeNull()
  expect(globalThis.fetch).toBe(own)
  app.unmount()
  isInternal.restore()
})

test('a tester switches the back end for both sides until the next reset', async () => {
  const environment = new DebugApiEnvironmentRecord()
  const first = await begin()
  expect(globalThis.fetch).not.toBe(own)
  expect([backEnd(), environment.get()]).toEqual(['https://stage/pro/tollick/graphql no-cache', 'staging'])
  expect(screen.queryByLabelText('Developer options')).toBeNull()

  fireEvent.press(screen.getByText(/graphql/))
  fireEvent.press(screen.getByLabelText('Developer options'))
  fireEvent.press(await screen.findByRole('button', { name: /Environment/ }))
  press('DEVELOPMENT')
  press('Skip the version check')
  expect([backEnd(), environment.get()]).toEqual(['https://dev/pro/tollick/graphql no-cache', 'integration'])
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  first.unmount()

  environment.delete()
  CustomVersionChecker.skipped = false
  await begin()
  expect([environment.get(), CustomVersionChecker.skipped]).toEqual(['integration', true])
  fireEvent.press(screen.getByLabelText('Developer options'))
  fireEvent.press(await screen.findByText('Reset'))
  expect([backEnd(), environment.get()]).toEqual(['https://stage/pro/tollick/graphql no-cache', 'staging'])
  expect(CustomVersionChecker.skipped).toBe(false)
})
