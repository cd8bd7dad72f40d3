import '../../shell/signedIn'
import { NavigationContainer } from '@react-navigation/native'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { signedInStore } from '@sandbox/testing/signedInStore'
import { act, render, screen, waitFor } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { MORE } from '../../base/constants/screenNames'
import { createScreenStack } from '../../kit/navigation/createScreenStack'
import { addStores } from '../../stores/AppStore'
import { change } from '../../stores/change'
import { StoreProvider } from '../../stores/StoreProvider'
import { MoreScreen } from './MoreScreen'

freshSandbox()
const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 }
}
const Stack = createScreenStack({ [MORE]: { component: MoreScreen } })

test('the tab tells who the agent is, and what is new in market watch to those who have it', async () => {
  const store = await signedInStore('agent.sg@example.com')
  const marketWatch = { totalUnreadNotificationsCount: 3, getUnreadNotificationsCount: jest.fn() }
  addStores({ marketWatchService: { make: () => marketWatch } } as object)
  const { user } = store.auth.data!
  change(store.auth, { data: { ...store.auth.data!, user: { ...user, fullName: '<en>Lake</en><th>ทะเลสาบ</th>' } } })
  change(store.features, { data: { 'enable-market-watch-app': true } })
  change(store.listings, { isMultiselectMode: true })

  render(
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <StoreProvider value={store}>
        <NavigationContainer>
          <Stack />
        </NavigationContainer>
      </StoreProvider>
    </SafeAreaProvider>
  )
  await waitFor(() => screen.getByTestId('test-more-package-status'))
  expect(screen.getByTestId('test-more-profile-name')).toHaveTextContent('Lake')
  expect(marketWatch.getUnreadNotificationsCount).toHaveBeenCalledTimes(1)
  expect(store.listings.isMultiselectMode).toBe(false)
  expect(screen.getByTestId('test-more-market-watch-tag')).toHaveTextContent('3')

  act(() => change(store.features, { data: {} }))
  expect(screen.queryByTestId('test-more-market-watch')).toBeNull()
})
