import Wheels from '@react-native-community/datetimepicker'
import { useEffect, useState } from 'react'
import { Keyboard, Pressable, StyleSheet, Text, View } from 'react-native'
import { FullWindowOverlay } from 'react-native-screens'
import type { DateTimePickerProps } from './DateTimePickerProps'
import { clampToLimits } from './dateTimeField'

/** Shows the native wheel picker at the bottom of the window, above any open sheet. */
export const DateTimePicker = ({ isVisible, ...rest }: DateTimePickerProps) =>
  isVisible ? <PickerSheet {...rest} /> : null

function PickerSheet(props: Omit<DateTimePickerProps, 'isVisible'>) {
  const { title, titleStyle, mode = 'date', minimumDate, maximumDate, onConfirm, onCancel, testID } = props
  const { date: start, isDarkModeEnabled = false, CancelButton, ConfirmButton } = props
  const [date, setDate] = useState(() => start ?? new Date())
  useEffect(() => Keyboard.dismiss(), [])
  const themeStyles = isDarkModeEnabled ? dark : light

  return (
    <FullWindowOverlay>
      <View accessibilityViewIsModal onAccessibilityEscape={onCancel} style={styles.window} testID={testID}>
        <Pressable accessible={false} onPress={onCancel} style={styles.backdrop} />
        <View style={[styles.card, themeStyles.card]}>
          <Text role="heading" style={[styles.title, themeStyles.text, titleStyle]}>
            {title}
          </Text>
          <Wheels
            value={date}
            mode={mode}
            display="spinner"
            minimumDate={minimumDate}
            maximumDate={maximumDate}
            themeVariant={isDarkModeEnabled ? 'dark' : 'light'}
            onValueChange={(_event, newDate) => setDate(newDate)}
          />
          <ConfirmButton
            isDarkModeEnabled={isDarkModeEnabled}
            onPress={() => onConfirm(clampToLimits(date, minimumDate, maximumDate))}
          />
        </View>
        <CancelButton isDarkModeEnabled={isDarkModeEnabled} onPress={onCancel} />
      </View>
    </FullWindowOverlay>
  )
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', padding: 8, gap: 8 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  card: { borderRadius: 12, overflow: 'hidden' },
  title: { padding: 16, fontSize: 16, fontWeight: '600', textAlign: 'center' }
})
const light = StyleSheet.create({ card: { backgroundColor: '#FFFFFF' }, text: { color: '#2C2C2C' } })
const dark = StyleSheet.create({ card: { backgroundColor: '#1C1C1E' }, text: { color: '#FFFFFF' } })
