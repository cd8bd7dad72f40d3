import { useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import type { FilterOption } from '../../../stores/leads/filterOptions'
import { CheckBoxComponent } from './CheckBoxComponent'
import { pressOption } from './pressOption'

interface CheckBoxGroupProps {
  /** What the group begins with, whenever it is given others. */
  options: FilterOption[]
  onChangeValue: (change: { updatedOptions: FilterOption[] }) => void
  /** What the group is called. */
  'aria-label'?: string
  /** The room for both columns; without it they share that of the group. */
  widthSize?: number
  /** Another value makes the group begin anew. */
  clearSelection?: unknown
  style?: StyleProp<ViewStyle>
  checkboxLabelStyle?: StyleProp<TextStyle>
}

/** Check boxes in two columns. */
export function CheckBoxGroup({
  options,
  onChangeValue,
  widthSize,
  clearSelection,
  style,
  checkboxLabelStyle,
  ...rest
}: CheckBoxGroupProps) {
  const [{ given, signal, shown }, set] = useState({ given: options, signal: clearSelection, shown: options })
  if (given !== options || signal !== clearSelection) set({ given: options, signal: clearSelection, shown: options })

  const press = (id: string) => {
    const updatedOptions = pressOption(shown, id)
    set({ given, signal, shown: updatedOptions })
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
