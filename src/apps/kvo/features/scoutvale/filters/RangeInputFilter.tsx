import { injectViewId } from '@platform/injectViewId'
import { useVimble } from '@vimble/packages/kelvaro'
import { TextField } from '@vimble/packages/kelvaro/TextField'
import { StyleSheet, View } from 'react-native'
import type { FilterDefinition } from '../model/filterConfig'

interface RangeInputFilterProps {
  minValue: string
  maxValue: string
  onMinChange: (value: string) => void
  onMaxChange: (value: string) => void
  config: NonNullable<FilterDefinition['rangeConfig']>
  viewId?: string
}

/** A hyphen would part the two sides elsewhere than here. */
const digitsOf = (text: string) => text.replace(/\D/g, '')

/** The two ends of a range, either of which may stay open. */
export function RangeInputFilter({
  minValue,
  maxValue,
  onMinChange,
  onMaxChange,
  config: { prefix, suffix, minPlaceholder, maxPlaceholder },
  viewId = 'range-filter'
}: RangeInputFilterProps) {
  const { spacing } = useVimble()
  const sides = [
    { id: 'min', label: 'Minimum', value: minValue, placeholder: minPlaceholder, onChange: onMinChange },
    { id: 'max', label: 'Maximum', value: maxValue, placeholder: maxPlaceholder, onChange: onMaxChange }
  ]
  return (
    <View style={[styles.row, { gap: spacing('x3') }]}>
      {sides.map(({ id, label, value, placeholder, onChange }) => (
        <TextField key={id} currentLength={value.length} style={styles.side}>
          <TextField.TitleLayout.Title typography="label/xs">{label}</TextField.TitleLayout.Title>
          <TextField.InputLayout>
            {prefix ? <TextField.InputLayout.Text>{prefix}</TextField.InputLayout.Text> : null}
            <TextField.InputLayout.Input
              {...injectViewId(`${viewId}-${id}-input`)}
              keyboardType="numeric"
              placeholder={placeholder}
              value={value}
              onChangeText={text => onChange(digitsOf(text))}
            />
            {suffix ? <TextField.InputLayout.Text>{suffix}</TextField.InputLayout.Text> : null}
          </TextField.InputLayout>
        </TextField>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, side: { flex: 1, minWidth: 0 } })
