import { useNumberEntry } from '@vimble/number-entry/useNumberEntry'
import { StyleSheet } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { TextField } from '../../../kit/form/TextField'

const MAX_LENGTH = 15

interface PriceFieldProps {
  label: string
  /** Digits only. */
  value: string
  onChange: (digits: string) => void
}

/** Field for the minimum or the maximum price. */
export function PriceField({ label, value, onChange }: PriceFieldProps) {
  const entry = useNumberEntry({ typed: value, onEnter: onChange, maxLength: MAX_LENGTH })
  return <TextField {...entry} isFiltered label={label} placeholder={translate('any')} style={styles.field} />
}

const styles = StyleSheet.create({ field: { flex: 1, minWidth: 0 } })
