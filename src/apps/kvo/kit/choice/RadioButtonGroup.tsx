/*
 * Lists options as full rows, each with a tick and a text. The `ChoiceRow` handles the press and
 * announces the state, while its `CheckMark` only draws it. Both compare the code with `value`, so
 * they can't disagree.
 */
import { ChoiceGroup } from '@vimble/selection/controlKeys'
import { View } from 'react-native'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { CheckMark } from './CheckMark'
import { ChoiceRow } from './ChoiceRow'
import type { Option } from './Option'

interface RadioButtonGroupProps<Code> {
  /**
   * With `tenure`, the first row for code `F` gets `tenure-F` and its tick `tenure_at_index_0`.
   */
  id?: string
  value?: Code | null
  /**
   * Also called for a press on the option that is already selected.
   */
  onValueChange?: (code: Code) => void
  /**
   * Codes must differ as strings too, because `String(code)` is the React key: 1 and "1" would
   * clash.
   */
  options: readonly Option<Code>[]
  /** Question that the options answer, for screen readers. */
  accessibilityLabel?: string
}

/** Radio buttons in a column. */
export function RadioButtonGroup<Code>({
  id,
  value,
  onValueChange,
  options,
  accessibilityLabel
}: RadioButtonGroupProps<Code>) {
  const { radioButtonGroup: styles } = useTheme()
  return (
    <View role="radiogroup" accessibilityLabel={accessibilityLabel}>
      <ChoiceGroup>
        {options.map(({ code, description }, index) => (
          <ChoiceRow
            key={String(code)}
            id={id && `${id}-${code}`}
            isSelected={code === value}
            style={[styles.rowContainer, index === options.length - 1 && styles.lastRowContainer]}
            onPress={() => onValueChange?.(code)}
          >
            <View style={styles.leftContainer}>
              <CheckMark
                id={id && `${id}_at_index_${index}`}
                isChecked={code === value}
                iconStyle={styles.checkbox}
                activeIconStyle={styles.activeCheckbox}
              />
              <Text type={Text.types.SectionLabel} style={styles.title}>
                {description}
              </Text>
            </View>
          </ChoiceRow>
        ))}
      </ChoiceGroup>
    </View>
  )
}
