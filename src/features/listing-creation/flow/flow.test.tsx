import { setUpContainer } from '@core/results/rootContainer'
import { crashReports } from '@platform/crashReports'
import {
  DefaultTheme,
  NavigationContainer,
  type NavigationProp,
  type ParamListBase,
  useNavigation
} from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { signedInContainer } from '@sandbox/testing/signedInContainer'
import { apiModules } from '@service/apiModules'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { createStore, Provider, useStore } from 'jotai'
import { useEffect } from 'react'
import { Text } from 'react-native'
import { ListingRepository } from '../draft/ListingRepository'
import { goToStepAtom, stepNavigationAtom } from './goToStep'
import { ListingCreationNavigator } from './ListingCreationNavigator'
import { openHostRoute } from './openHostRoute'
import { listingCreationIdAtom } from './routeAtoms'
import { Screen } from './Screen'
import { isSavedAtom, savedListingAtom } from './savedAtoms'
import { type Step, steps } from './steps'

const sandbox = freshSandbox()

let flow: ReturnType<typeof useStore>
let mounted: string[]
let navigation: NavigationProp<ParamListBase>

const Host = createNativeStackNavigator<ParamListBase>()

const stepOf = (name: Screen): Step => ({
  screen: name as Step['screen'],
  title: 'price',
  component: function StepScreen() {
    flow = useStore()
    navigation = useNavigation()
    useEffect(() => {
      mounted.push(name)
    }, [])
    return <Text>{name}</Text>
  }
})
;(steps as Step[]).push(...Object.values(Screen).map(stepOf))

async function open(id?: number) {
  mounted = []
  const container = signedInContainer(sandbox(), 'agent.sg@example.com', ...apiModules)
  const store = createStore()
  setUpContainer(store, container)
  render(
    <Provider store={store}>
      <NavigationContainer theme={DefaultTheme}>
        <Host.Navigator screenOptions={{ headerShown: false }}>
          <Host.Screen name="Flow" component={ListingCreationNavigator} initialParams={{ id }} />
          <Host.Screen name="Web">{({ route }) => <Text>{JSON.stringify(route.params)}</Text>}</Host.Screen>
        </Host.Navigator>
      </NavigationContainer>
    </Provider>
  )
  return container.get(ListingRepository)
}

const stack = () =>
  flow
    .get(stepNavigationAtom)!
    .getState()
    .routes.map(({ name }) => name)
const go = (to: Screen, from?: Screen) => act(() => flow.set(goToStepAtom, to, { from }))

test('steps are returned to, left steps do not move on, and the server gets the draft before a step needs it', async () => {
  const listings = await open()
  await screen.findByText('ListingType')
  const id = flow.get(listingCreationIdAtom)!
  await go(Screen.Location)
  await go(Screen.Details)
  await go(Screen.Location)
  expect(stack()).toEqual(['ListingType', 'Location'])
  await go(Screen.Price, Screen.Details)
  expect(stack()).toEqual(['ListingType', 'Location'])

  await go(Screen.Gallery)
  expect(stack()).toEqual(['ListingType', 'Location', 'Description'])
  expect(flow.get(isSavedAtom)).toBe(true)
  await act(async () => {
    await listings.updatePrimaryHeadlineText(id, 'Corner unit', 'en', 'kvo')
    await listings.updatePrimaryDescriptionText(id, 'Bright and quiet', 'en', 'kvo')
  })
  expect(flow.get(isSavedAtom)).toBe(false)
  await go(Screen.Gallery, Screen.Description)
  expect(stack()).toEqual(['ListingType', 'Location', 'Description', 'SaveListing'])
  expect(flow.get(stepNavigationAtom)!.getState().routes.at(-1)).toMatchObject({ params: { destination: 'Gallery' } })
  await go(Screen.Gallery, Screen.SaveListing)
  expect(stack()).toEqual(['ListingType', 'Location', 'Description', 'Gallery'])

  await act(async () => flow.set(savedListingAtom, await listings.get(id)))
  expect(flow.get(isSavedAtom)).toBe(true)
  await go(Screen.Preview, Screen.Gallery)
  expect(stack().at(-1)).toBe('SaveListing')
  await go(Screen.PlatformPosting, Screen.SaveListing)
  await go(Screen.Preview, Screen.PlatformPosting)
  expect(stack().slice(-3)).toEqual(['Gallery', 'PlatformPosting', 'Preview'])
  expect(mounted.filter(name => name === 'ListingType')).toHaveLength(1)
})

test('a draft that cannot be loaded names the call, and loads on request', async () => {
  sandbox().faults.plan({ path: '*/v1/references', kind: '503', times: 1 })
  jest.spyOn(crashReports, 'report').mockReturnValue('')
  await open()
  expect(await screen.findByText('References API failed to load. (Error code: 503)')).toBeTruthy()
  fireEvent.press(screen.getByRole('button'))
  await waitFor(() => expect(screen.getByText('ListingType')).toBeTruthy())
})

test('a screen of the flavour opens where there is one', async () => {
  await open()
  await screen.findByText('ListingType')
  expect(openHostRoute(navigation, 'UpsellScreen')).toBe(false)
  act(() => void openHostRoute(navigation, 'Web', { uri: 'https://example.com' }))
  expect(await screen.findByText('{"uri":"https://example.com"}')).toBeTruthy()
})
