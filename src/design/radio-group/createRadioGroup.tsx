import type { ComponentType, PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { createFamilyContext } from '../foundation/createFamilyContext'
import type { Foundation } from '../foundation/createFoundation'
import { ChoiceGroup, useChoiceKeys } from '../selection/controlKeys'
import { pressedOverlay, rowBackground, rowTextColors } from '../selection/rowRules'
import { usePressableState } from '../surface/pressableState'
import type { ControlProps } from '../surface/SurfaceProps'
import type { TextProps } from '../text/createText'
import { withStaticProperties } from '../tokens/withStaticProperties'
import { createRadioIndicator, type RadioState } from './createRadioIndicator'

interface GroupState<Value> {
  /** Value of the selected radio, compared by identity. */
  value?: Value
  /** Called with the value of the pressed radio, even if it is already selected. */
  onValueChange?: (value: Value) => void
  disabled?: boolean
  /** Puts the indicators at the end of the rows. */
  labelFirst?: boolean
}

export type RadioGroupProps<Value> = PropsWithChildren<GroupState<Value>>

export interface RadioProps extends ControlProps<'backgroundColor' | 'foregroundColor'> {
  value?: unknown
  /** Replaces the default indicator. */
  Indicator?: ComponentType
}

interface Differences {
  /** Default of `labelFirst` in this design package. */
  labelFirst?: boolean
}

/** Creates a group of radio buttons. The screen lays out the rows. */
export function createRadioGroup(foundation: Foundation, differences: Differences = {}) {
  const { Surface, Text, defaultTestIDs } = foundation
  const [RadioGroupProvider, useRadioGroup] = createFamilyContext<GroupState<unknown>>(
    "Component must be wrapped within Vimble's RadioGroup"
  )
  const [RadioProvider, useRadio] = createFamilyContext<RadioState>(
    "Component must be wrapped within Vimble's RadioGroup.Radio"
  )
  const useRadioText = () => rowTextColors(useRadio().state)
  const RadioIndicator = createRadioIndicator(foundation, useRadio)
  const defaultTestID = defaultTestIDs ? 'vimble-radio' : undefined

  const Root = <Value,>({ children, ...group }: RadioGroupProps<Value>) => (
    <RadioGroupProvider {...(group as GroupState<unknown>)}>
      <ChoiceGroup>{children}</ChoiceGroup>
    </RadioGroupProvider>
  )

  const RadioRow = ({
    value,
    disabled,
    Indicator = RadioIndicator,
    style,
    children,
    testID = defaultTestID,
    ...rest
  }: RadioProps) => {
    const group = useRadioGroup()
    const labelFirst = group.labelFirst ?? differences.labelFirst
    const checked = value === group.value
    const { props, state } = usePressableState({
      role: 'radio',
      'aria-checked': checked,
      ...useChoiceKeys(),
      ...rest,
      testID,
      disabled: group.disabled || disabled,
      backgroundColor: rowBackground,
      foregroundColor: pressedOverlay,
      onPress: () => group.onValueChange?.(value),
      style: [styles.row, labelFirst && styles.labelFirst, style]
    })
    return (
      <Surface.Pressable {...props}>
        <RadioProvider state={state} value={value} checked={checked}>
          {labelFirst && children}
          <Indicator />
          {!labelFirst && children}
        </RadioProvider>
      </Surface.Pressable>
    )
  }

  const RadioLabel = ({ style, ...rest }: TextProps) => (
    <Text typography="body/s" color={useRadioText().textColor} {...rest} style={[styles.text, style]} />
  )
  RadioLabel.displayName = 'RadioGroup.Radio.Label'

  const RadioSecondaryText = ({ style, ...rest }: TextProps) => (
    <Text typography="body/xs" color={useRadioText().secondaryTextColor} {...rest} style={[styles.text, style]} />
  )
  RadioSecondaryText.displayName = 'RadioGroup.Radio.SecondaryText'

  const Radio = withStaticProperties(RadioRow, {
    Indicator: RadioIndicator,
    Label: RadioLabel,
    SecondaryText: RadioSecondaryText,
    displayName: 'RadioGroup.Radio'
  })
  const RadioGroup = withStaticProperties(Root, { Radio, displayName: 'RadioGroup' })
  return { RadioGroup, useRadioGroup, useRadio }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  labelFirst: { justifyContent: 'space-between' },
  text: { flexShrink: 1 }
})
