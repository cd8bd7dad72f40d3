import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { BackButton } from './BackButton'

const Stack = createNativeStackNavigator()

test('goes back from the screen in whose header it is', async () => {
  render(
    <NavigationContainer initialState={{ routes: [{ name: 'Listings' }, { name: 'Listing' }] }}>
      <Stack.Navigator>
        <Stack.Screen name="Listings">{() => <Text>All of them</Text>}</Stack.Screen>
        <Stack.Screen name="Listing" options={{ headerLeft: props => <BackButton id="back" {...props} /> }}>
          {() => <Text>One of them</Text>}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  )
  screen.getByText('One of them')
  await act(async () => fireEvent.press(screen.getByTestId('test-back')))
  expect(screen.queryByText('One of them')).toBeNull()
  screen.getByText('All of them')
})
