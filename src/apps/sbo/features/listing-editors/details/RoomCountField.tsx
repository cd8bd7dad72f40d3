import { StyleSheet, View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { SegmentedControl } from '../../../kit/form/SegmentedControl'
import { DEFAULT_SELECTION_ITEMS, ROOM_MAX_LENGTH } from '../../../stores/listing-creation/constants'
import type { RoomCount } from '../../../stores/listing-creation/Step2Data'
import { TEN_OR_MORE } from './detailsData'
import { NumberField } from './NumberField'

interface RoomCountFieldProps {
  label: string
  mandatory?: boolean
  value: RoomCount
  onChange: (value: RoomCount) => void
  errorMessage?: string
  /** Option before the numbers, such as "Studio". */
  first?: { code: number; description: string }
  /** Whether 0 can be selected. */
  allowsZero?: boolean
}

const numbers = Array.from({ length: DEFAULT_SELECTION_ITEMS }, (_, index) => ({
  code: index + 1,
  description: String(index + 1)
}))

/** Field for a number of rooms. Small numbers are options, larger ones have to be typed. */
export function RoomCountField({
  label,
  mandatory,
  value: { code, more },
  onChange,
  errorMessage,
  first,
  allowsZero = false
}: RoomCountFieldProps) {
  const options = [
    ...(first ? [first] : []),
    ...numbers,
    // Only show this option if an older listing already has it, because agents can't select it any more.
    ...(code === TEN_OR_MORE ? [{ code, description: '10+' }] : [])
  ]
  const type = (count: string) => onChange({ code: null, more: count === '0' && !allowsZero ? '' : count })
  return (
    <View style={styles.field}>
      <SegmentedControl
        label={label}
        mandatory={mandatory}
        values={options.map(({ description }) => description)}
        selectedIndex={options.findIndex(option => option.code === code)}
        onPress={index => {
          const pressed = options[index]!.code
          onChange({ code: pressed === code ? null : pressed, more: '' })
        }}
      />
      <NumberField
        aria-label={translate('room_count_label', { rooms: label })}
        placeholder={translate('room_count_placeholder')}
        value={more}
        onChange={type}
        maxLength={ROOM_MAX_LENGTH}
        errorMessage={errorMessage}
        style={styles.more}
      />
    </View>
  )
}

const styles = StyleSheet.create({ field: { gap: 8 }, more: { width: '70%' } })
