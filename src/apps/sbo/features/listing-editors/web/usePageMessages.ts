import { useApolloClient } from '@apollo/client/react'
import { openExternally } from '@platform/links/outsideLinks'
import { useNavigation } from '@react-navigation/native'
import { useRef } from 'react'
import { referenceData } from '../../../base/codes/referenceData'
import { openScreen } from '../../../base/navigation/openScreen'
import { USER_QUERY } from '../../../base/user/USER_QUERY'
import { userRecordOf } from '../../../base/user/UserRecord'
import { useOpenListingCreation } from '../../../stores/listing-creation/useOpenListingCreation'
import { useListingsManagement } from '../../../stores/listings-management/useListingsManagement'
import { useUser } from '../../../stores/user/useUser'
import { readMessage } from './readMessage'

/** Delay before the listing is reloaded, in ms. The page reports a save before all services have the changes. */
const RELOAD_DELAY = 1000

type Status = keyof typeof referenceData.statusCodes
const statuses: Partial<Record<string, string>> = referenceData.statusCodeMap
const statusOf = (word: string) => ((Object.hasOwn(statuses, word) && statuses[word]) || 'online') as Status

/** Returns a function that handles messages from the web page with the listing editor. */
export function usePageMessages(isDraftListing: boolean) {
  const navigation = useNavigation()
  const client = useApolloClient()
  const { user, setUser } = useUser()
  const { updateListingsFilter, setUpdateListingDetail } = useListingsManagement()
  const openNewer = useOpenListingCreation()
  const hasLeft = useRef(false)

  /** Reloads the user, whose feature flags select the editor. The agent may have switched editors on the page. */
  async function refreshUser() {
    try {
      const { data } = await client.query({ query: USER_QUERY, fetchPolicy: 'no-cache' })
      if (data?.viewer) setUser(userRecordOf(data.viewer))
    } catch {
      // Ignore the error, because the user is loaded again when the app starts.
    }
  }
  const goBack = () => {
    if (navigation.isFocused()) navigation.goBack()
  }

  function exit() {
    // Reload the listing on the other screens. Then close the editor: after a draft, open the listings screen,
    // otherwise the previous screen.
    if (isDraftListing) {
      setUpdateListingDetail()
      openScreen('Listings')
    } else {
      // Don't cancel this timeout on unmount: the listing has to reload even if the agent closes the page meanwhile.
      setTimeout(() => {
        setUpdateListingDetail()
        goBack()
      }, RELOAD_DELAY)
    }
  }

  return (text: string) => {
    // Ignore messages while this screen closes, or while another screen is above it.
    if (hasLeft.current || !navigation.isFocused()) return
    const { action, status, listingId, page, url } = readMessage(text)
    if (status && user?.featureToggle?.isListingManagementV3AppEnabled) {
      updateListingsFilter({ listingStatus: status, listingId })
    }
    if (action === 'handleRedirection') {
      if (page === 'creditConversionSummaryKVO' && url && /^https?:/i.test(url)) void openExternally(url)
      if (page !== 'lm' && page !== 'lcv2') return
      hasLeft.current = true
      void refreshUser()
      if (page === 'lcv2') {
        // Close this screen, which ignores all further messages from its page, before the other editor opens.
        goBack()
        return openNewer()
      }
      setUpdateListingDetail()
      openScreen('Listings', { status: statusOf(status) })
      return
    }
    hasLeft.current = true
    if (action === 'handleExit') exit()
    else goBack()
  }
}
