/*
 * Draws the notifications tab: a header with the menu button, a hint while notifications are off
 * on the phone, and the list below it. The hint depends on usePermission and the list on
 * useNotifications, so both can show at once: the cards are loaded even without permission.
 */
import { openPhoneSettings } from '@platform/links/phoneApps'
import { LongList } from '@vimble/list/LongList'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { translate } from '../../base/texts/translate'
import { Button } from '../../kit/button/Button'
import { Icon } from '../../kit/icons/Icon'
import { MenuButton } from '../../kit/menu/MenuButton'
import { ErrorView } from '../../kit/message/ErrorView'
import { Progress } from '../../kit/progress/Progress'
import { RootView } from '../../kit/RootView'
import { Colors } from '../../kit/styles/Colors'
import { Fonts } from '../../kit/styles/Fonts'
import { Text } from '../../kit/text/Text'
import { NotificationItem } from './NotificationItem'
import { useNotifications } from './useNotifications'
import { usePermission } from './usePermission'

const NoNotifications = () => (
  <View style={styles.empty}>
    <View style={styles.circle}>
      <Icon iconName="notifications" style={styles.glyph} />
    </View>
    <Text style={styles.emptyTitle}>{translate('no_notifications_title')}</Text>
    <Text style={styles.text}>{translate('no_notifications_description')}</Text>
  </View>
)

/**
 * Nothing is updated here after the press; usePermission checks again when the agent returns to
 * the app, and the hint goes away if permission was given.
 */
const AskToAllow = () => (
  <View style={styles.permission}>
    <Text style={styles.text}>{translate('allow_notifications_description')}</Text>
    <Button.Outlined title={translate('allow_notifications')} onPress={() => void openPhoneSettings()} />
  </View>
)

function Content() {
  const { notifications, state, refresh, press } = useNotifications()
  // Cards come before the state, so cached ones stay on screen during a refresh and after a failed
  // one; the checks below matter just for an empty list.
  if (notifications.length > 0)
    return (
      <LongList
        data={notifications}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <NotificationItem notification={item} onPress={press} />}
        refreshing={state === 'loading'}
        onRefresh={refresh}
      />
    )
  if (state === 'loading') return <Progress style={styles.progress} />
  if (state === 'loaded') return <NoNotifications />
  // What is left here is the state 'failed' with no cards to show.
  return <ErrorView title={translate('error_title')} actionLabel={translate('try_again')} action={refresh} />
}

export function Notifications() {
  // The inset is added to both height and padding, which keeps 56 for the header below it: an
  // inset of 47 gives a height of 103.
  const { top } = useSafeAreaInsets()
  const isAllowed = usePermission()
  return (
    <RootView>
      <View style={[styles.header, { height: 56 + top, paddingTop: top }]}>
        <MenuButton />
        <Text role="heading" style={styles.title}>
          {translate('notifications')}
        </Text>
      </View>
      {isAllowed ? null : <AskToAllow />}
      <Content />
    </RootView>
  )
}

/**
 * A glyph of 48 with a padding of 40 around it makes 128, twice the circle's radius of 64, so
 * changing one of these sizes alone spoils the shape.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderBottomWidth: 1,
    borderBottomColor: Colors.divider
  },
  title: { ...Fonts.weight500_20, color: Colors.text },
  progress: { padding: 24 },
  permission: { gap: 8, padding: 16, backgroundColor: Colors.background01 },
  text: { ...Fonts.weight300_16, lineHeight: 24, textAlign: 'center', color: Colors.text02 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  circle: { padding: 40, borderRadius: 64, backgroundColor: '#0081C61A' },
  glyph: { fontSize: 48, color: Colors.primaryBrandingColor },
  emptyTitle: { ...Fonts.weight500_18, textAlign: 'center', color: Colors.text }
})
