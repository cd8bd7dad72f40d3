import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation } from '@react-navigation/native'
import { Avatar } from '@vimble/packages/kelvaro/Avatar'
import { BadgeSmall } from '@vimble/packages/kelvaro/Badge'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AGENT_PROFILE, EDIT_PROFILE } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import { knownScreens } from '../../base/navigation/knownScreens'
import type { ScreenNavigation } from '../../base/navigation/Routes'
import { useIsAgentRatingAvailable } from '../../kit/hooks/useIsAgentRatingAvailable'
import { useNativeAgentProfile } from '../../kit/hooks/useNativeAgentProfile'
import { useReloadProfileOnFocus } from '../../kit/hooks/useReloadProfileOnFocus'
import { useUnreadNotifications } from '../../kit/hooks/useUnreadNotifications'
import { Line } from '../../kit/Line'
import { RatingEntryView } from '../../kit/listing/RatingEntryView'
import { Touchable } from '../../kit/press/Touchable'
import { Text } from '../../kit/text/Text'
import { useTheme } from '../../kit/theme'
import { Menu } from './Menu'
import { useProfileSummary } from './useProfileSummary'

/** The agent's account menu, with a link to the profile. Opened from the photo on the home screen. */
export const AccountSettingsMoreScreen = observer(() => {
  const navigation = useNavigation<ScreenNavigation>()
  const { colors, accountSettingStyle: themeStyles } = useTheme()
  const { formatMessage } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const { photo, name, account, until } = useProfileSummary()
  const { isAgentRatingAvailable } = useIsAgentRatingAvailable()
  const editor = useNativeAgentProfile() ? AGENT_PROFILE : EDIT_PROFILE
  useReloadProfileOnFocus()
  useUnreadNotifications()

  return (
    <ScrollView
      style={[styles.screen, { backgroundColor: colors.surface }]}
      contentContainerStyle={{ paddingBottom: bottom + 16 }}
    >
      <View style={styles.profile}>
        <Avatar {...injectViewId('account-photo')} size="lg" src={photo} style={themeStyles.avatar} />
        <View style={styles.words}>
          <Text id="account-name" role="heading" type={Text.types.H3}>
            {name}
          </Text>
          {account && (
            <BadgeSmall type="secondary">
              <BadgeSmall.Text>{account}</BadgeSmall.Text>
            </BadgeSmall>
          )}
          {until && <Text id="account-package-status">{formatMessage({ id: 'more.package' }, { until })}</Text>}
          {isAgentRatingAvailable && <RatingEntryView entrySource="account-settings" />}
          {knownScreens.has(editor) && (
            <Touchable id="account-edit-profile" role="link" hitSlop={8} onPress={() => navigation.navigate(editor)}>
              <Text style={themeStyles.link}>
                {formatMessage({ id: editor === AGENT_PROFILE ? 'more.edit_public_profile' : 'more.edit_profile' })}
              </Text>
            </Touchable>
          )}
        </View>
      </View>
      <Line />
      <Menu />
    </ScrollView>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1 },
  profile: { flexDirection: 'row', alignItems: 'flex-start', gap: 16, padding: 16 },
  words: { flex: 1, alignItems: 'flex-start', gap: 8 }
})
