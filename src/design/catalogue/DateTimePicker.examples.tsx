/*
 * Shows the date and time picker in three modes, each behind a button that displays the chosen
 * date. A factory builds one component per mode, with its own open state and date. Confirming
 * stores the new date and closes the picker, while cancelling just closes it.
 */
import { DateTimePicker } from '@platform/input/DateTimePicker'
import type { DateTimeMode, PickerButtonProps } from '@platform/input/DateTimePickerProps'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text, useVimble } from '../packages/core'
import { Button } from '../packages/core/Button'
import { examples } from './Examples'

const ConfirmButton = ({ onPress }: PickerButtonProps) => (
  <Button onPress={onPress}>
    <Button.Text>Confirm</Button.Text>
  </Button>
)
const CancelButton = ({ onPress, isDarkModeEnabled }: PickerButtonProps) => (
  <Button type="secondary" appearance={isDarkModeEnabled ? 'light' : 'brand'} onPress={onPress}>
    <Button.Text>Cancel</Button.Text>
  </Button>
)

/**
 * Returns a component rather than an element, because each example needs its own hooks.
 */
const chooser = (mode: DateTimeMode, isDarkModeEnabled = false) =>
  function Chooser() {
    const [isVisible, setVisible] = useState(false)
    // Months count from 0, so this is 5 January 2026 in local time. It lies between the minimum,
    // 9:15:20 on the same day, and the maximum, midnight at the start of 5 February.
    const [date, setDate] = useState(new Date(2026, 0, 5, 14, 30, 20))
    // The first 24 characters of the date string end after the seconds, as in `Mon Jan 05 2026
    // 14:30:20`, and leave out the time zone. `useVimble` is called inside the props, but it is
    // still a hook and must not become conditional.
    return (
      <View style={styles.column}>
        <Button onPress={() => setVisible(true)}>
          <Button.Text>{date.toString().slice(0, 24)}</Button.Text>
        </Button>
        <DateTimePicker
          isVisible={isVisible}
          title="When do you want to repost?"
          titleStyle={useVimble().typography('label/l')}
          mode={mode}
          date={date}
          minimumDate={new Date(2026, 0, 5, 9, 15, 20)}
          maximumDate={new Date(2026, 1, 5)}
          isDarkModeEnabled={isDarkModeEnabled}
          CancelButton={CancelButton}
          ConfirmButton={ConfirmButton}
          onCancel={() => setVisible(false)}
          onConfirm={chosen => {
            setVisible(false)
            setDate(chosen)
          }}
        />
        <Text typography="body/s">{isVisible ? 'Open' : 'Closed'}</Text>
      </View>
    )
  }

/**
 * The parts object is empty because the examples import their components directly. Its key still
 * matters: it lists `core` as the one package of this family.
 */
export default examples('Date and time picker', { core: {} }, () => ({
  Day: chooser('date'),
  Time: chooser('time'),
  'Day and time': chooser('datetime', true)
}))

const styles = StyleSheet.create({ column: { gap: 8 } })
