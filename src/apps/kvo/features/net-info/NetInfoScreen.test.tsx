import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { Text } from 'react-native'
import { Preloader } from '../../shell/listeners/Preloader'
import * as rootScreens from '../../shell/navigation/rootScreens'
import { NetInfoScreen } from './NetInfoScreen'

const Stack = createNativeStackNavigator()

const open = (params?: object, component: ComponentType = NetInfoScreen) =>
  render(
    <NavigationContainer initialState={{ index: 1, routes: [{ name: 'Leads' }, { name: 'NetInfo', params }] }}>
      <Stack.Navigator>
        <Stack.Screen name="Leads">{() => <Text>Leads</Text>}</Stack.Screen>
        <Stack.Screen name="NetInfo" component={component} />
      </Stack.Navigator>
    </NavigationContainer>
  )

test('trying again repeats the failed request, and leads back to its screen', () => {
  const onTryAgain = jest.fn()
  open({ onTryAgain })
  fireEvent.press(screen.getByTestId('test-try-again'))
  expect(onTryAgain).toHaveBeenCalledTimes(1)
  expect(screen.queryByTestId('test-try-again')).toBeNull()
})

test('without a request to repeat, trying again only leads back', () => {
  open()
  fireEvent.press(screen.getByTestId('test-try-again'))
  expect(screen.queryByTestId('test-try-again')).toBeNull()
})

test('the screen is loaded before a browser goes offline and can’t fetch its script', async () => {
  render(<Preloader />)
  await act(async () => {})
  open({}, rootScreens.NetInfoScreen)
  screen.getByTestId('test-try-again')
})
