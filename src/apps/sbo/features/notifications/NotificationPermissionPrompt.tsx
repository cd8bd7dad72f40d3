/*
 * Shows a modal card that explains what notifications are good for and offers to open the phone's
 * settings or to put it off. The component doesn't request the permission itself and holds no
 * visibility state: the parent owns that and takes the prompt down when onPress passes false.
 * NotificationsProvider loads this module lazily and mounts it when the prompt is due.
 */
import { openPhoneSettings } from '@platform/links/phoneApps'
import { webProps } from '@vimble/foundation/webProps'
import { ModalWindow } from '@vimble/modal/ModalWindow'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { translate } from '../../base/texts/translate'
import { Button } from '../../kit/button/Button'
import { Image } from '../../kit/images/Image'
import { Colors } from '../../kit/styles/Colors'
import { Fonts } from '../../kit/styles/Fonts'
import { Text } from '../../kit/text/Text'

const reminder: number = require('./pictures/reminder.svg')

interface NotificationPermissionPromptProps {
  visible?: boolean
  /** Hides the prompt. Both buttons call this with false. */
  onPress: (isVisible: false) => void
}

/** Asks the agent to allow notifications in the phone's settings. */
export function NotificationPermissionPrompt({ visible = false, onPress }: NotificationPermissionPromptProps) {
  // Leaves 16 on each side of the centred card, so a window 390 wide gives a card of 358; the hook
  // renders again when the window is resized or rotated.
  const width = useWindowDimensions().width - 32
  const title = translate('notification_permission_prompt_title')
  const close = () => onPress(false)
  // The prompt closes without waiting for the settings to open, so it goes away whatever the agent
  // then chooses there.
  const allow = () => {
    void openPhoneSettings()
    close()
  }
  return (
    <ModalWindow visible={visible} animationType="fade" onRequestClose={close} {...webProps({ 'aria-label': title })}>
      <View style={styles.window}>
        <View style={styles.backdrop} />
        <View style={[styles.card, { width }]}>
          <View style={styles.top}>
            <Image source={reminder} contentFit="contain" style={styles.picture} />
          </View>
          <View style={styles.content}>
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
            <Text style={styles.description}>{translate('notification_permission_prompt_description')}</Text>
            <Button.Contained
              title={translate('notification_permission_prompt_positive_button')}
              onPress={allow}
              style={styles.button}
            />
            <Button.Outlined
              title={translate('notification_permission_prompt_negative_button')}
              onPress={close}
              style={styles.button}
            />
          </View>
        </View>
      </View>
    </ModalWindow>
  )
}

/**
 * The backdrop is a sibling drawn before the card and not its parent, because its opacity of 0.8
 * would otherwise make the card translucent too.
 */
const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: Colors.dimBackground, opacity: 0.8 },
  card: { borderRadius: 8, overflow: 'hidden', backgroundColor: Colors.white },
  top: { alignItems: 'center', backgroundColor: Colors.background01 },
  picture: { width: 200, height: 150 },
  content: { alignItems: 'center', gap: 12, padding: 24 },
  title: { ...Fonts.weight500_18, lineHeight: 24, textAlign: 'center', color: Colors.text },
  description: { ...Fonts.weight300_16, lineHeight: 24, textAlign: 'center', color: Colors.text },
  button: { alignSelf: 'stretch' }
})
