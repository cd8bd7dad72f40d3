import { clearMigratedData, migrateAuthToken, postedListingSubject } from '@core/host-bridge/hostBridge'
import { initializeI18n, registerNamespace } from '@core/translations/i18n'
import { prepareProtectedStores } from '@platform/protectedStore'
import { act, render, screen } from '@testing-library/react-native'
import { ListingCreationTranslation } from './ListingCreationTranslation'
import { PostedListingHost } from './PostedListingHost'
import { en } from './texts/en'

test('an agent is asked how posting was, but not the next one on the phone', async () => {
  await initializeI18n('en-SG')
  await registerNamespace(ListingCreationTranslation.namespace, { 'en-SG': en })
  await prepareProtectedStores()
  migrateAuthToken('access', 'refresh')
  render(<PostedListingHost />)
  act(() => postedListingSubject.next({ listingId: '7', alert: { description: 'It is live' }, asksForFeedback: true }))
  await screen.findByText('It is live')
  screen.getByText('How was posting this listing?')
  act(() =>
    postedListingSubject.next({
      listingId: '7',
      alert: { description: 'Your changes are saved' },
      asksForFeedback: true,
      isEdited: true
    })
  )
  screen.getByText('How was changing this listing?')
  act(clearMigratedData)
  expect(screen.queryByText('Your changes are saved')).toBeNull()
})
