import '../../shell/signedIn'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { inKelvaro } from '@sandbox/testing/inKelvaro'
import { signedInStore } from '@sandbox/testing/signedInStore'
import { act, render, screen, waitFor } from '@testing-library/react-native'
import { MORE } from '../../base/constants/screenNames'
import { createScreenStack } from '../../kit/navigation/createScreenStack'
import { addStores } from '../../stores/AppStore'
import { change } from '../../stores/change'
import { MoreScreen } from './MoreScreen'

freshSandbox()
const Stack = createScreenStack({ [MORE]: { component: MoreScreen } })

test('the tab shows who the agent is, and news from market watch if they have it', async () => {
  const store = await signedInStore('agent.sg@example.com')
  const marketWatch = { totalUnreadNotificationsCount: 3, getUnreadNotificationsCount: jest.fn() }
  addStores({ marketWatchService: { make: () => marketWatch } } as object)
  const { user } = store.auth.data!
  change(store.auth, { data: { ...store.auth.data!, user: { ...user, fullName: '<en>Lake</en><th>ทะเลสาบ</th>' } } })
  change(store.features, { data: { 'enable-market-watch-app': true } })
  change(store.listings, { isMultiselectMode: true })

  render(<Stack />, { wrapper: inKelvaro(store) })
  await waitFor(() => screen.getByTestId('test-more-package-status'))
  expect(screen.getByTestId('test-more-profile-name')).toHaveTextContent('Lake')
  expect(marketWatch.getUnreadNotificationsCount).toHaveBeenCalledTimes(1)
  expect(store.listings.isMultiselectMode).toBe(false)
  expect(screen.getByTestId('test-more-market-watch-tag')).toHaveTextContent('3')

  act(() => change(store.features, { data: {} }))
  expect(screen.queryByTestId('test-more-market-watch')).toBeNull()
})
