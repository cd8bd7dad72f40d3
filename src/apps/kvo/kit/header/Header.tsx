import { Image } from '@vimble/packages/kelvaro/Image'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { NotificationAnalyticsActions } from '../../analytics/eventNames'
import { MORE, NOTIFICATION_CENTER } from '../../constants/screenNames'
import { useLocalize } from '../../contexts/useLocalize'
import { useAnalytics } from '../../hooks/useAnalytics'
import { IconDorvelle } from '../../icons/IconDorvelle'
import { NavigationService } from '../../navigation/NavigationService'
import { useStore } from '../../stores/StoreProvider'
import { useTheme } from '../../theme'
import { Touchable } from '../press/Touchable'
import { Text } from '../text/Text'
import { NotificationDashIcon } from './NotificationDashIcon'

const open = (screen: string) => {
  if (NavigationService.hasScreen(screen)) NavigationService.navigate(screen)
}

/** The top of the home dashboard: who is signed in, and what is new. */
export const Header = observer(() => {
  const { dashboardHeader } = useTheme()
  const { auth, profile } = useStore()
  const { formatMessage } = useLocalize()
  const { notificationCenterAnalytics } = useAnalytics()
  const user = auth.data?.user
  const name = user?.firstName || user?.fullName || ''
  const photo = profile.profileData.photo?.[0]

  const openNotifications = () => {
    notificationCenterAnalytics.sendAnalytics(NotificationAnalyticsActions.BellClicked)
    open(NOTIFICATION_CENTER)
  }
  return (
    <View style={dashboardHeader.container}>
      <Touchable
        id="dashboard-avatar"
        accessibilityLabel={formatMessage({ id: 'common.your_profile' })}
        style={dashboardHeader.avatar}
        onPress={() => open(MORE)}
      >
        {photo ? (
          <Image source={photo} style={dashboardHeader.picture} />
        ) : (
          <IconDorvelle name={IconDorvelle.icons.Human} style={dashboardHeader.placeholder} />
        )}
      </Touchable>
      <Text type={Text.types.Headline6} numberOfLines={1} style={dashboardHeader.title}>
        {formatMessage({ id: name ? 'common.hello_name' : 'common.hello' }, { name })}
      </Text>
      <NotificationDashIcon onPressNotification={openNotifications} />
    </View>
  )
})
