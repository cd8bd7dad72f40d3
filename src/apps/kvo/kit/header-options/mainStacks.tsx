import { getAutoRepostId } from '../../base/dates/autoRepost'
import { BackButton } from '../header/BackButton'
import { Text } from '../text/Text'
import { Colors } from '../theme'
import { mainHeaderOptions, type ScreenOptions, slideUpHeaderOptions, titleFromParams } from './mainHeaderOptions'

// Header options of the screens for reposts, featured agent bookings and campaigns.

export const autoRepostNavigationOptions: ScreenOptions = ({ route, formatMessage }) => {
  const isEdited = !!getAutoRepostId(route.params?.listing ?? {})
  const title = formatMessage({ id: isEdited ? 'auto_repost.header_title_edit' : 'auto_repost.header_title_schedule' })
  return { ...mainHeaderOptions(title), gestureEnabled: false }
}

export const autoRepostConfirmNavigationOptions: ScreenOptions = screen => {
  const title = titleFromParams(screen) || screen.formatMessage({ id: 'auto_repost.header_title_schedule' })
  return {
    ...mainHeaderOptions(title),
    headerTitle: () => (
      <Text role="heading" numberOfLines={1} adjustsFontSizeToFit style={screen.theme.mainHeader.title}>
        {title}
      </Text>
    ),
    gestureEnabled: false
  }
}

export const bulkRepostNavigationOptions: ScreenOptions = ({ formatMessage }) =>
  slideUpHeaderOptions(formatMessage({ id: 'bulk_action.repost_your_listing' }))

export const featuredAgentManageBookingNavigationOptions: ScreenOptions = ({ formatMessage }) =>
  slideUpHeaderOptions(formatMessage({ id: 'featured_agent.manage_booking.project_insights_header_title' }))

/** Red back button of the campaign screens. */
export const redBackButton = () => <BackButton id="back-button" tintColor={Colors.cinnabar} />

export const activeCampaignListingCampaignNavigationOptions: ScreenOptions = ({ formatMessage }) => ({
  ...mainHeaderOptions(formatMessage({ id: 'promote_listing.active.campaign.title' })),
  headerLeft: redBackButton,
  gestureEnabled: false
})
