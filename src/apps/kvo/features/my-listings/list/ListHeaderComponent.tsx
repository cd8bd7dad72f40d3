import { observer } from 'mobx-react-lite'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useConditionalNavigationToCreateListing } from '../../../kit/create-listing/useConditionalNavigationToCreateListing'
import { CommonWarning } from '../../../kit/message/CommonWarning'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { MultiselectOverlay } from '../selection/MultiselectOverlay'
import { EngagementCard } from './EngagementCard'
import { getNotificationHelpMessageTextIds } from './getNotificationHelpMessageTextIds'
import { ListHeaderAdCreditsInfo } from './ListHeaderAdCreditsInfo'
import { ListingIssuesFilter } from './ListingIssuesFilter'
import { OutageNotice } from './OutageNotice'
import { TextBalloonView } from './TextBalloonView'

/**
 * Content above the first listing. Disabled while the agent selects listings, because its buttons would change the list
 * or leave the screen.
 */
export const ListHeaderComponent = observer(() => {
  const { listings } = useStore()
  const { listingStyle: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const { navigateToCreateListing } = useConditionalNavigationToCreateListing()
  const { isVisible, type } = listings.notificationHelpMessage
  const hasFigures =
    !listings.fetchInfo.loaded || listings.dataTotal > 0 || listings.totalListingsUnderSelectedStatusCode > 0
  const help = isVisible ? getNotificationHelpMessageTextIds(type) : undefined
  return (
    <MultiselectOverlay style={styles.header}>
      <OutageNotice />
      <ListHeaderAdCreditsInfo />
      {help && (
        <TextBalloonView
          title={formatMessage({ id: help.title })}
          description={formatMessage({ id: help.description })}
          onCloseButtonPress={() => listings.toggleNotificationHelpMessage(false)}
        />
      )}
      {listings.lsotAffectedListingIds.length > 0 && (
        <CommonWarning
          title={formatMessage({ id: 'listings.invalid_locations_title' })}
          message={formatMessage({ id: 'listings.invalid_locations' })}
          ctaTitle={formatMessage({ id: 'listings.create_new_listing' })}
          handleCTA={navigateToCreateListing}
        />
      )}
      <ListingIssuesFilter />
      {hasFigures && <EngagementCard />}
    </MultiselectOverlay>
  )
})
