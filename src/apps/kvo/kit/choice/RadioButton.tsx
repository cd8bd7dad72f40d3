/*
 * Maps options to `ChoiceRow`s inside a `ChoiceGroup`, with a separator between neighbours. The
 * selected option is the one whose code equals `value`, and a press reports the code without
 * storing it, so the parent has to pass the new `value` back.
 */
import { ChoiceGroup } from '@vimble/selection/controlKeys'
import { Fragment } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { ChoiceRow } from './ChoiceRow'
import type { DisablableOption } from './Option'

interface RadioButtonProps<Code> {
  id?: string
  /**
   * If no code equals this, no option is selected.
   */
  value?: Code | null
  onValueChange?: (code: Code) => void
  options?: readonly DisablableOption<Code>[] | null
  /**
   * False disables every option. The style for a disabled title still depends on the option's own
   * `isDisabled`, so the titles of a read-only group keep their normal look.
   */
  isEditable?: boolean
  /** Screen reader label of the group: the question that its options answer. */
  accessibilityLabel?: string
  containerStyle?: StyleProp<ViewStyle>
}

/** Radio buttons side by side, for a few short options. */
export function RadioButton<Code>({
  id,
  value,
  onValueChange,
  options,
  isEditable = true,
  accessibilityLabel,
  containerStyle
}: RadioButtonProps<Code>) {
  const { radioButton: styles } = useTheme()
  // Has to stay below `useTheme`, because hooks must run on every render, also when there are no
  // options.
  if (!options?.length) return null
  return (
    <View role="radiogroup" accessibilityLabel={accessibilityLabel} style={[styles.container, containerStyle]}>
      <ChoiceGroup>
        {options.map(({ code, description, isDisabled = false }, index) => {
          // Separators go before every option except the first, so three options get two.
          const isSelected = code === value
          return (
            <Fragment key={String(code)}>
              {index > 0 && <View style={styles.separatorContainer} />}
              <ChoiceRow
                id={id && `${id}-${code}`}
                isSelected={isSelected}
                disabled={!isEditable || isDisabled}
                style={[styles.buttonContainer, isSelected && styles.selectedButtonContainer]}
                onPress={() => onValueChange?.(code)}
              >
                <Text
                  id={id && `${id}_at_index_${index}`}
                  type={Text.types.BodyBold1}
                  style={[isSelected && styles.selectedTitle, isDisabled && styles.disabledTitle]}
                >
                  {description}
                </Text>
              </ChoiceRow>
            </Fragment>
          )
        })}
      </ChoiceGroup>
    </View>
  )
}
