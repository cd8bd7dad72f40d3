import { injectViewId } from '@platform/injectViewId'
import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { Image } from '@vimble/packages/kelvaro/Image'
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../base/dates/formats'
import type { ScreenNavigation } from '../../base/navigation/Routes'
import { ItemMenu } from '../../kit/choice/ItemMenu'
import { checkIfAgentRatingAvailable } from '../../kit/links/availability'
import { RatingEntryView } from '../../kit/listing/RatingEntryView'
import { BOTTOM_TAB_HEIGHT } from '../../kit/tab-bar/bottomTabHeight'
import { Text } from '../../kit/text/Text'
import { Colors } from '../../kit/theme'
import { useStore } from '../../stores/StoreProvider'
import { useGeneralMenu } from './useGeneralMenu'

const SNACKBAR_ROOM = 72

/** The agent's own corner: who they are, and what belongs to their account. */
export const MoreScreen = observer(() => {
  const { auth, features, profile } = useStore()
  const { formatMessage, locale } = useLocalize()
  const navigation = useNavigation<ScreenNavigation>()
  const { top, bottom } = useSafeAreaInsets()
  const menu = useGeneralMenu(navigation)
  const user = auth.data?.user
  const agentId = user?.agentId

  useFocusEffect(
    useCallback(() => {
      if (agentId) void profile.fetchProfile({ agentId })
    }, [profile, agentId])
  )

  const { photo, webUser } = profile.profileData
  const packageEnd = webUser?.subscriptionEnd?.date
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={{ paddingTop: top, paddingBottom: bottom + BOTTOM_TAB_HEIGHT + SNACKBAR_ROOM }}
    >
      <StatusBar barStyle="dark-content" backgroundColor={Colors.white} />
      <View style={styles.header}>
        {photo?.[0] && (
          <Image {...injectViewId('more-profile-image')} source={photo[0]} resizeMode="contain" style={styles.photo} />
        )}
        <View style={styles.words}>
          <Text id="more-profile-name" role="heading" type={Text.types.H3}>
            {user?.fullName || user?.username || ''}
          </Text>
          {packageEnd && (
            <Text id="more-package-status">
              {[
                webUser.accountRule?.description,
                formatMessage({ id: 'listings.until' }),
                formatISODateForCurrentLocale(packageEnd, 'DD MMM YYYY', locale)
              ].join(' ')}
            </Text>
          )}
          {checkIfAgentRatingAvailable(features, profile) && <RatingEntryView entrySource="menu-profile" />}
        </View>
      </View>
      {menu.map(({ id, title, value, onPress }) => (
        <ItemMenu key={id} id={id} title={title} subDescription={value} showNextIndicator onPress={onPress} />
      ))}
    </ScrollView>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  photo: { width: 72, height: 72, borderRadius: 36 },
  words: { flex: 1, gap: 4 }
})
