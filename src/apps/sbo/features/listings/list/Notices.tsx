import { StyleSheet, View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { MessageBox } from '../../../kit/message/MessageBox'
import { Colors } from '../../../kit/styles/Colors'
import { useFeatureToggle } from '../../../stores/flags/useFeatureToggle'
import type { Listing } from '../../../stores/listings/Listing'
import { useFailedList } from '../bulk/useFailedList'

interface NoticesProps {
  degradedListings: readonly Listing[]
  isRequiredLocationUpdate?: boolean | null
  /** Whether the agent has closed the announcement. */
  isRead: boolean
  onRead: () => void
}

/** Announcements and warnings above the listings. */
export function Notices({ degradedListings, isRequiredLocationUpdate, isRead, onRead }: NoticesProps) {
  const showFailedList = useFailedList()
  const isAnnounced = useFeatureToggle().featureFlag?.lsotListingManagementAlert === true
  return (
    <View style={styles.column}>
      {isAnnounced && !isRead ? (
        <MessageBox
          iconName="Information"
          description={translate('lsot_listing_management_alert')}
          enableClose
          onPressClose={onRead}
        />
      ) : null}
      {degradedListings.length > 0 ? (
        <MessageBox
          iconName="alert"
          color={Colors.badgeYellow}
          description={translate('degraded_notice', { count: degradedListings.length })}
          actionLabel={translate('degraded_notice_action')}
          onPressAction={() =>
            showFailedList({ listings: degradedListings.map(listing => ({ listing })), isDegradeListing: true })
          }
        />
      ) : null}
      {isRequiredLocationUpdate ? (
        <MessageBox iconName="location" description={translate('location_update_notice')} />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({ column: { gap: 8, marginHorizontal: 16 } })
