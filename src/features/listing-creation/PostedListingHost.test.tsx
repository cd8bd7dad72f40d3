import { clearMigratedData, migrateAuthToken, postedListingSubject } from '@core/host-bridge/hostBridge'
import { initializeI18n } from '@core/translations/i18n'
import { prepareProtectedStores } from '@platform/protectedStore'
import { act, render, screen } from '@testing-library/react-native'
import { PostedListingHost } from './PostedListingHost'

test('an agent is asked how posting was, but not the next one on the phone', async () => {
  await initializeI18n('en-SG')
  await prepareProtectedStores()
  migrateAuthToken('access', 'refresh')
  render(<PostedListingHost />)
  act(() => postedListingSubject.next({ listingId: '7', alert: { description: 'It is live' }, asksForFeedback: true }))
  await screen.findByText('It is live')
  act(clearMigratedData)
  expect(screen.queryByText('It is live')).toBeNull()
})
