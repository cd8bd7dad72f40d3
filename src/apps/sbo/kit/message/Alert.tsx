import { webProps } from '@vimble/foundation/webProps'
import { PressGuard } from '@vimble/front/PressGuard'
import { ModalWindow } from '@vimble/modal/ModalWindow'
import { type ReactNode, useId, useState } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { translate } from '../../base/texts/translate'
import { Button } from '../button/Button'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'

interface AlertProps {
  isVisible: boolean
  title: string
  description?: ReactNode
  primaryButtonTitle: string
  /** Called when the main button is pressed. The callback has to close the dialog. */
  primaryButtonOnPress: () => void
  showCancelButton?: boolean
  /** Replaces the default action, which closes the dialog. */
  cancelButtonOnPress?: () => void
}

/** A dialog with one or two buttons. */
export function Alert({
  isVisible,
  title,
  description,
  primaryButtonTitle,
  primaryButtonOnPress,
  showCancelButton = true,
  cancelButtonOnPress
}: AlertProps) {
  const [{ lastIsVisible, isShown }, set] = useState({ lastIsVisible: isVisible, isShown: isVisible })
  if (lastIsVisible !== isVisible) set({ lastIsVisible: isVisible, isShown: isVisible })
  const window = useWindowDimensions()
  const titleID = useId()
  const cancel = () => (cancelButtonOnPress ? cancelButtonOnPress() : set({ lastIsVisible, isShown: false }))

  return (
    <ModalWindow
      animationType="fade"
      visible={isShown}
      onRequestClose={() => showCancelButton && cancel()}
      {...webProps({ 'aria-labelledby': titleID })}
    >
      <View style={styles.window}>
        <View style={styles.backdrop} />
        <View style={[styles.card, { width: window.width - 64, maxHeight: window.height - 64 }]}>
          <Text role="heading" nativeID={titleID} style={styles.title}>
            {title}
          </Text>
          <ScrollView bounces={false} style={styles.body}>
            {typeof description === 'string' ? <Text style={styles.description}>{description}</Text> : description}
          </ScrollView>
          <View style={styles.buttons}>
            {showCancelButton ? (
              <Button.Outlined
                title={translate('cancel')}
                onPress={cancel}
                style={styles.cancel}
                textStyle={styles.cancelText}
              />
            ) : null}
            <Button.Contained title={primaryButtonTitle} onPress={primaryButtonOnPress} style={styles.button} />
            <PressGuard resetKey={primaryButtonTitle} />
          </View>
        </View>
      </View>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: Colors.dimBackground, opacity: 0.8 },
  card: { maxWidth: 480, borderRadius: 3, backgroundColor: Colors.white },
  title: { ...Fonts.weight500_18, lineHeight: 22, margin: 16, color: Colors.text },
  body: { flexGrow: 0, flexShrink: 1, paddingHorizontal: 16 },
  description: { ...Fonts.weight300_16, lineHeight: 24, color: Colors.text },
  buttons: { flexDirection: 'row', gap: 12, padding: 16 },
  button: { flex: 1 },
  cancel: { flex: 1, borderColor: Colors.badgeGray },
  cancelText: { color: Colors.black87 }
})
