import { useApolloClient } from '@apollo/client/react'
import { useAppStateUtils } from '@platform/app/useAppStateUtils'
import { useDrawerStatus } from '@react-navigation/drawer'
import { useCallback, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AnalyticsString } from '../../base/analytics/AnalyticsString'
import { apolloClientLogger } from '../../base/graphql/apolloClientLogger'
import { openScreen } from '../../base/navigation/openScreen'
import { useLatestRequest } from '../../base/requests/latestRequest'
import { translate } from '../../base/texts/translate'
import { USER_QUERY } from '../../base/user/USER_QUERY'
import { userRecordOf } from '../../base/user/UserRecord'
import { Icon } from '../../kit/icons/Icon'
import { Image } from '../../kit/images/Image'
import { logDrawerItem } from '../../kit/menu/logDrawerItem'
import { Touchable } from '../../kit/press/Touchable'
import { Colors } from '../../kit/styles/Colors'
import { Fonts } from '../../kit/styles/Fonts'
import { Text } from '../../kit/text/Text'
import { useUser } from '../../stores/user/useUser'

/**
 * Reloads the agent whenever the menu opens or the app comes to the front, so that all screens have the latest
 * permissions.
 */
function useRefreshedUser() {
  const client = useApolloClient()
  const ifLatest = useLatestRequest()
  const isOpen = useDrawerStatus() === 'open'
  const { user, setUser } = useUser()
  const reloadUser = useCallback(() => {
    ifLatest(client.query({ query: USER_QUERY, fetchPolicy: 'network-only' })).then(
      ({ data }) => {
        if (!data?.viewer) return
        const current = userRecordOf(data.viewer)
        setUser(previous => (JSON.stringify(previous) === JSON.stringify(current) ? previous : current))
      },
      error => apolloClientLogger({ key: 'ProfileDrawerItem', error })
    )
  }, [client, ifLatest, setUser])
  useEffect(() => {
    if (isOpen) reloadUser()
  }, [isOpen, reloadUser])
  useAppStateUtils(reloadUser)
  return user
}

/** Shows the signed-in agent, and opens their profile. */
export function ProfileDrawerItem() {
  const user = useRefreshedUser()
  const { top } = useSafeAreaInsets()
  const press = () => {
    const { eventAction, eventLabel, eventSource } = AnalyticsString
    logDrawerItem({
      eventAction: eventAction.profile,
      eventLabel: eventLabel.profileOverview,
      eventSource: eventSource.profile
    })
    openScreen('Profile')
  }
  return (
    <Touchable style={[styles.row, { paddingTop: top + 16 }]} onPress={press}>
      {user?.avatar ? (
        <Image source={{ uri: user.avatar }} style={[styles.picture, styles.framed]} />
      ) : (
        <View style={[styles.picture, styles.placeholder]}>
          <Icon iconName="profile_outline" style={styles.icon} />
        </View>
      )}
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {user?.fullName}
        </Text>
        <Text style={styles.link}>{translate('my_profile')}</Text>
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.divider
  },
  picture: { width: 56, height: 56, borderRadius: 28 },
  framed: { borderWidth: 1, borderColor: Colors.black87 },
  placeholder: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.background01 },
  icon: { fontSize: 32, color: Colors.badgeGray },
  texts: { flex: 1, gap: 4 },
  name: { ...Fonts.weight500_16, color: Colors.text },
  link: { ...Fonts.weight300_14, color: Colors.primaryBrandingColor }
})
