import { injectViewId } from '@platform/react/injectViewId'
import { View } from 'react-native'
import { NOOP } from '../../../../base/constants/common'
import { ToggleButton } from '../../../../kit/choice/ToggleButton'
import { useTheme } from '../../../../kit/theme'
import type { Option } from '../../rules/options/ReferenceData'
import { FieldFrame } from '../FieldFrame'
import type { FieldProps } from '../FieldProps'

const codeOf = (entry: Partial<Option> | string) => (typeof entry === 'string' ? entry : (entry.code ?? ''))

/** Chips for selecting any number of options. */
export function ToggleButtonGroup(props: FieldProps) {
  const { id, field, data = [], value, isEditable, onValueChange } = props
  const { toggleButtonGroup: styles } = useTheme()
  const selectedCodes = ((value || []) as (Partial<Option> | string)[]).map(codeOf)
  return (
    <FieldFrame fieldProps={props} isTitled errorStyle={styles.error}>
      <View {...injectViewId(id)} role="group" aria-label={field.label} style={[styles.container, styles.chips]}>
        {[data].flat().map(option => (
          <ToggleButton
            key={option.code}
            data={option}
            isSelected={selectedCodes.includes(option.code)}
            selectedCodes={selectedCodes}
            onPress={isEditable ? onValueChange : NOOP}
          />
        ))}
      </View>
    </FieldFrame>
  )
}
