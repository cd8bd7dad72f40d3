import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { init } from '../../base/texts/init'
import { loadIcons } from '../icons/Icon'
import { SubscriptionWarning } from './SubscriptionWarning'

beforeAll(() => Promise.all([init(), loadIcons()]))

const Stack = createNativeStackNavigator()
const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 10)))

const screenOf = (endDate?: string) => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="Dashboard">{() => <SubscriptionWarning endDate={endDate} />}</Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
)

/** Returns whether the warning is visible on the next visit. */
async function visit(endDate?: string) {
  const { unmount } = render(screenOf(endDate))
  await settle()
  const warning = screen.queryByText(/Your subscription ended on/)
  const hide = screen.queryByRole('button', { name: 'Hide' })
  return { isShown: warning !== null, hide: hide && (() => fireEvent.press(hide)), unmount }
}

test('stays hidden until the subscription is renewed and expires again', async () => {
  const visits = [undefined, '2024-03-05', '2024-03-05', new Date(Date.now() + 1e9).toISOString(), '2024-03-05']
  const shown: boolean[] = []
  for (const endDate of visits) {
    const { isShown, hide, unmount } = await visit(endDate)
    shown.push(isShown)
    hide?.()
    await settle()
    expect(screen.queryByText(/Your subscription/)).toBeNull()
    unmount()
  }
  expect(shown).toEqual([false, true, false, false, true])
})
