import { SheetLayer } from '@vimble/bottom-sheet/SheetLayer'
import { useCloseGuard } from '@vimble/front/closeGuard'
import { PressGuard } from '@vimble/front/PressGuard'
import { Surface, Text } from '@vimble/packages/core'
import { Button } from '@vimble/packages/core/Button'
import { useEffect, useId, useState } from 'react'
import { type AlertButton, ScrollView, StyleSheet, View } from 'react-native'
import { type Dialog, dialogs } from '../../base/dialogs/showAlert'
import { translate } from '../../base/texts/translate'

/** Renders the dialogs of `showAlert` in browsers, one at a time. */
export function Dialogs() {
  const [openDialogs, setOpenDialogs] = useState(dialogs.value)
  useEffect(() => {
    const subscription = dialogs.subscribe(setOpenDialogs)
    return () => subscription.unsubscribe()
  }, [])
  const [first] = openDialogs
  return first ? <OpenDialog key={keyOf(first)} dialog={first} /> : null
}

const keys = new WeakMap<Dialog, number>()
let count = 0
function keyOf(dialog: Dialog): number {
  const key = keys.get(dialog) ?? ++count
  keys.set(dialog, key)
  return key
}

/** Closes a dialog. Returns false if it is already closed, for example after a double press. */
function close(dialog: Dialog): boolean {
  if (!dialogs.value.includes(dialog)) return false
  dialogs.next(dialogs.value.filter(each => each !== dialog))
  return true
}

function OpenDialog({ dialog }: { dialog: Dialog }) {
  const { title, message, buttons, options } = dialog
  const titleID = useId()
  useCloseGuard()
  const press = ({ onPress }: AlertButton) => close(dialog) && onPress?.()
  const shownButtons: AlertButton[] = buttons?.length ? buttons : [{ text: translate('ok') }]
  /** For Escape and the back button: dismisses a cancelable dialog, or else presses "Cancel" or the only button. */
  const dismiss = () => {
    const cancelButton =
      shownButtons.find(({ style }) => style === 'cancel') ?? (shownButtons.length === 1 ? shownButtons[0] : undefined)
    if (options?.cancelable) close(dialog) && options.onDismiss?.()
    else if (cancelButton) press(cancelButton)
  }
  return (
    <SheetLayer titleID={titleID} onBack={dismiss}>
      <View style={styles.backdrop} testID="alert-dialog">
        <Surface role="alert" backgroundColor="surface" borderRadius="medium" style={styles.card}>
          <ScrollView bounces={false} contentContainerStyle={styles.content}>
            <Text role="heading" nativeID={titleID} typography="title/s">
              {title || message}
            </Text>
            {title && message ? <Text typography="body/s">{message}</Text> : null}
          </ScrollView>
          <View style={styles.buttons}>
            {shownButtons.map((button, index) => (
              <Button
                key={button.text ?? index}
                type={button.style === 'cancel' ? 'tertiary' : 'secondary'}
                size="medium"
                onPress={() => press(button)}
              >
                <Button.Text>{button.text}</Button.Text>
              </Button>
            ))}
            <PressGuard />
          </View>
        </Surface>
      </View>
    </SheetLayer>
  )
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', alignItems: 'center', padding: 24, backgroundColor: '#00000080' },
  card: { width: '100%', maxWidth: 400, maxHeight: '100%' },
  content: { padding: 24, gap: 8 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8, padding: 16, paddingTop: 0 }
})
