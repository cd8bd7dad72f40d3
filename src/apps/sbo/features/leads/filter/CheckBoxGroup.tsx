import { useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import type { FilterOption } from '../../../stores/leads/filterOptions'
import { CheckBoxComponent } from './CheckBoxComponent'
import { pressOption } from './pressOption'

interface CheckBoxGroupProps {
  /** The initial options. A new array resets the group. */
  options: FilterOption[]
  onChangeValue: (change: { updatedOptions: FilterOption[] }) => void
  'aria-label'?: string
  /** Total width of the two columns. Defaults to the width of the group. */
  widthSize?: number
  /** Any change of this value resets the checkboxes. */
  clearSelection?: unknown
  style?: StyleProp<ViewStyle>
  checkboxLabelStyle?: StyleProp<TextStyle>
}

/** Checkboxes in two columns. */
export function CheckBoxGroup({
  options,
  onChangeValue,
  widthSize,
  clearSelection,
  style,
  checkboxLabelStyle,
  ...rest
}: CheckBoxGroupProps) {
  const [{ lastOptions, lastSignal, shown }, set] = useState({
    lastOptions: options,
    lastSignal: clearSelection,
    shown: options
  })
  if (lastOptions !== options || lastSignal !== clearSelection)
    set({ lastOptions: options, lastSignal: clearSelection, shown: options })

  const press = (id: string) => {
    const updatedOptions = pressOption(shown, id)
    set({ lastOptions, lastSignal, shown: updatedOptions })
    onChangeValue({ updatedOptions })
  }
  const width = widthSize === undefined ? '50%' : (widthSize - GAP) / 2
  return (
    <View role="group" {...rest} style={[styles.group, widthSize !== undefined && styles.spaced, style]}>
      {shown.map(({ id, label, checked }) => (
        <CheckBoxComponent
          key={id}
          testId={id}
          label={label}
          checked={checked}
          onChangeValue={() => press(id)}
          style={[styles.item, { width }]}
          labelStyle={checkboxLabelStyle}
        />
      ))}
    </View>
  )
}

const GAP = 16

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap' },
  spaced: { columnGap: GAP },
  item: { minHeight: 44, paddingVertical: 4 }
})
