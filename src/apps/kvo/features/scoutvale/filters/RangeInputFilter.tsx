import { injectViewId } from '@platform/react/injectViewId'
import { useNumberEntry } from '@vimble/number-entry/useNumberEntry'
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

const MAX_LENGTH = 12

interface SideProps {
  viewId: string
  label: string
  value: string
  placeholder?: string
  onChange: (digits: string) => void
  config: RangeInputFilterProps['config']
}

function Side({ viewId, label, value, placeholder, onChange, config: { prefix, suffix } }: SideProps) {
  const entry = useNumberEntry({ typed: value, onEnter: onChange, maxLength: MAX_LENGTH })
  return (
    <TextField currentLength={value.length} style={styles.side}>
      <TextField.TitleLayout.Title typography="label/xs">{label}</TextField.TitleLayout.Title>
      <TextField.InputLayout>
        {prefix ? <TextField.InputLayout.Text>{prefix}</TextField.InputLayout.Text> : null}
        <TextField.InputLayout.Input {...injectViewId(viewId)} {...entry} isFiltered placeholder={placeholder} />
        {suffix ? <TextField.InputLayout.Text>{suffix}</TextField.InputLayout.Text> : null}
      </TextField.InputLayout>
    </TextField>
  )
}

/** Inputs for a minimum and a maximum. Either may be empty. */
export function RangeInputFilter({
  minValue,
  maxValue,
  onMinChange,
  onMaxChange,
  config,
  viewId = 'range-filter'
}: RangeInputFilterProps) {
  const { spacing } = useVimble()
  const { minPlaceholder, maxPlaceholder } = config
  return (
    <View style={[styles.row, { gap: spacing('x3') }]}>
      <Side
        viewId={`${viewId}-min-input`}
        label="Minimum"
        value={minValue}
        placeholder={minPlaceholder}
        onChange={onMinChange}
        config={config}
      />
      <Side
        viewId={`${viewId}-max-input`}
        label="Maximum"
        value={maxValue}
        placeholder={maxPlaceholder}
        onChange={onMaxChange}
        config={config}
      />
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, side: { flex: 1, minWidth: 0 } })
