import { injectViewId } from '@platform/react/injectViewId'
import { Avatar } from '@vimble/packages/kelvaro/Avatar'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { NotificationAnalyticsActions } from '../../base/analytics/eventNames'
import { ACCOUNT_SETTINGS_MORE, NOTIFICATION_CENTER } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import { parseMultilanguageString } from '../../base/formats/parseMultilanguageString'
import { useAnalytics } from '../../base/hooks/useAnalytics'
import { NavigationService } from '../../base/navigation/NavigationService'
import { useStore } from '../../stores/StoreProvider'
import { checkIfAgentRatingAvailable } from '../links/availability'
import { RatingEntryView } from '../listing/RatingEntryView'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { NotificationDashIcon } from './NotificationDashIcon'

const open = (screen: typeof ACCOUNT_SETTINGS_MORE | typeof NOTIFICATION_CENTER) => {
  if (NavigationService.hasScreen(screen)) NavigationService.navigate(screen)
}

/** Header of the home dashboard, with the agent's name and the notifications. */
export const Header = observer(() => {
  const { dashboardHeader } = useTheme()
  const { auth, features, profile } = useStore()
  const { formatMessage, locale } = useLocalize()
  const { notificationCenterAnalytics } = useAnalytics()
  const user = auth.data?.user
  const name = parseMultilanguageString(user?.firstName || user?.fullName, locale)

  const openNotifications = () => {
    notificationCenterAnalytics.sendAnalytics(NotificationAnalyticsActions.BellClicked)
    open(NOTIFICATION_CENTER)
  }
  return (
    <View style={dashboardHeader.container}>
      <Avatar
        {...injectViewId('dashboard-avatar')}
        size="sm"
        src={profile.profileData.photo?.[0]}
        alt={formatMessage({ id: 'common.your_profile' })}
        role="button"
        onClick={() => open(ACCOUNT_SETTINGS_MORE)}
      />
      <Text role="heading" type={Text.types.Headline6} numberOfLines={1} style={dashboardHeader.title}>
        {formatMessage({ id: name ? 'common.hello_name' : 'common.hello' }, { name })}
      </Text>
      {checkIfAgentRatingAvailable(features, profile) && <RatingEntryView entrySource="dashboard" />}
      <NotificationDashIcon onPressNotification={openNotifications} />
    </View>
  )
})
