import { injectViewId } from '@platform/react/injectViewId'
import { useFocusEffect } from '@react-navigation/native'
import { scrollPaddingForBars } from '@vimble/front/scrollPaddingForBars'
import { Image } from '@vimble/packages/kelvaro/Image'
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useIsAgentRatingAvailable } from '../../kit/hooks/useIsAgentRatingAvailable'
import { useReloadProfileOnFocus } from '../../kit/hooks/useReloadProfileOnFocus'
import { useUnreadNotifications } from '../../kit/hooks/useUnreadNotifications'
import { RatingEntryView } from '../../kit/listing/RatingEntryView'
import { BOTTOM_TAB_HEIGHT, SNACKBAR_SPACE } from '../../kit/tab-bar/bottomTabHeight'
import { Text } from '../../kit/text/Text'
import { useTheme } from '../../kit/theme'
import { useStore } from '../../stores/StoreProvider'
import { Menu } from './Menu'
import { useProfileSummary } from './useProfileSummary'

/** Tab with the agent's name, photo and account menu. */
export const MoreScreen = observer(() => {
  const store = useStore()
  const { colors } = useTheme()
  const { top, bottom } = useSafeAreaInsets()
  const { photo, name, packageStatus } = useProfileSummary()
  const { isAgentRatingAvailable } = useIsAgentRatingAvailable()

  useReloadProfileOnFocus()
  useUnreadNotifications()
  useFocusEffect(
    useCallback(() => {
      if (store.getIfCreated('listings')?.isMultiselectMode) store.listings.disableMultiselectMode()
    }, [store])
  )

  const content = { paddingTop: top, paddingBottom: bottom + BOTTOM_TAB_HEIGHT + SNACKBAR_SPACE }
  return (
    <ScrollView
      style={[styles.screen, scrollPaddingForBars(content), { backgroundColor: colors.surface }]}
      contentContainerStyle={content}
    >
      <StatusBar barStyle="dark-content" backgroundColor={colors.surface} />
      <View style={styles.header}>
        {photo && (
          <Image {...injectViewId('more-profile-image')} source={photo} resizeMode="contain" style={styles.photo} />
        )}
        <View style={styles.words}>
          <Text id="more-profile-name" role="heading" type={Text.types.H3}>
            {name}
          </Text>
          {packageStatus && <Text id="more-package-status">{packageStatus}</Text>}
          {isAgentRatingAvailable && <RatingEntryView entrySource="menu-profile" />}
        </View>
      </View>
      <Menu />
    </ScrollView>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  photo: { width: 72, height: 72, borderRadius: 36 },
  words: { flex: 1, gap: 4 }
})
