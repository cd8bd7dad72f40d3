import { useEffect, useRef } from 'react'
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native'
import { watchBackPresses } from '../navigation/backPresses'
import type { DateTimePickerProps } from './DateTimePickerProps'
import { clampToLimits, readField, writeField } from './dateTimeField'

const fields = { date: 'date', time: 'time', datetime: 'datetime-local' }

/** A dialog with the browser's own date input, which also validates the date. */
export function DateTimePicker({ isVisible, testID, ...rest }: DateTimePickerProps) {
  const { onCancel, title } = rest
  const cancel = useRef(onCancel)
  cancel.current = onCancel
  useEffect(() => {
    if (!isVisible) return
    return watchBackPresses(() => {
      cancel.current()
      return true
    }, true)
  }, [isVisible])

  return (
    <Modal transparent animationType="fade" visible={isVisible} onRequestClose={onCancel} {...{ 'aria-label': title }}>
      <View style={styles.window} testID={testID}>
        <PickerDialog {...rest} />
      </View>
    </Modal>
  )
}

type PickerDialogProps = Omit<DateTimePickerProps, 'isVisible' | 'testID'>

function PickerDialog({
  title,
  mode = 'date',
  minimumDate,
  maximumDate,
  onConfirm,
  onCancel,
  ...rest
}: PickerDialogProps) {
  const { titleStyle, date: start, isDarkModeEnabled = false, CancelButton, ConfirmButton } = rest
  const form = useRef<HTMLFormElement>(null)
  const field = useRef<HTMLInputElement>(null)
  const date = useRef(start ?? new Date()).current
  // In `time` mode, a limit only applies if it is on the same day as `date`.
  const limit = (end?: Date) =>
    end && (mode !== 'time' || end.toDateString() === date.toDateString()) ? writeField(end, mode) : undefined
  const themeStyles = isDarkModeEnabled ? dark : light

  return (
    <>
      <View style={[styles.card, themeStyles.card]}>
        <Text style={[styles.title, themeStyles.text, titleStyle]}>{title}</Text>
        <form
          ref={form}
          onSubmit={event => {
            event.preventDefault()
            onConfirm(clampToLimits(readField(field.current!.value, date), minimumDate, maximumDate))
          }}
        >
          <input
            ref={field}
            type={fields[mode]}
            aria-label={title}
            required
            defaultValue={writeField(date, mode)}
            min={limit(minimumDate)}
            max={limit(maximumDate)}
            style={{
              ...fieldStyle,
              fontFamily: StyleSheet.flatten(titleStyle)?.fontFamily,
              colorScheme: isDarkModeEnabled ? 'dark' : 'light'
            }}
          />
          {/* Without a submit button, Enter in a date input doesn't submit the form. */}
          <button type="submit" hidden />
        </form>
        <ConfirmButton isDarkModeEnabled={isDarkModeEnabled} onPress={() => form.current?.requestSubmit()} />
        <CancelButton isDarkModeEnabled={isDarkModeEnabled} onPress={onCancel} />
      </View>
      {/* Behind the card, but later in the DOM, so that the first control of the dialog gets the focus. */}
      <Pressable aria-hidden tabIndex={-1} onPress={onCancel} style={styles.backdrop} />
    </>
  )
}

// Mobile browsers zoom in on inputs with smaller text.
const fieldStyle = { boxSizing: 'border-box', width: '100%', padding: 12, fontSize: 18 } as const

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'center', alignItems: 'center', padding: 16 },
  backdrop: { ...StyleSheet.absoluteFill, zIndex: -1, backgroundColor: 'rgba(0, 0, 0, 0.5)', cursor: 'auto' },
  card: { width: '100%', maxWidth: 360, padding: 16, gap: 16, borderRadius: 12 },
  title: { fontSize: 16, fontWeight: '600' }
})
const light = StyleSheet.create({ card: { backgroundColor: '#FFFFFF' }, text: { color: '#2C2C2C' } })
const dark = StyleSheet.create({ card: { backgroundColor: '#1C1C1E' }, text: { color: '#FFFFFF' } })
