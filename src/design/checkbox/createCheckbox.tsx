import type { ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'
import { createFamilyContext } from '../foundation/createFamilyContext'
import type { Foundation } from '../foundation/createFoundation'
import { pressedOverlay, rowBackground, rowTextColors } from '../selection/rowRules'
import { usePressableState } from '../surface/pressableState'
import type { ControlProps } from '../surface/SurfaceProps'
import type { TextProps } from '../text/createText'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import { withStaticProperties } from '../tokens/withStaticProperties'
import { createCheckboxIcons } from './createCheckboxIcons'
import { type CheckboxState, type Checked, createCheckboxIndicator } from './createCheckboxIndicator'

export interface CheckboxProps extends ControlProps<'backgroundColor' | 'foregroundColor' | 'borderRadius'> {
  checked?: Checked
  /** Called with the value before the press, not the new one. "indeterminate" counts as checked. */
  onCheckedChange?: (checked: boolean) => void
  /** Shown at the end of the row. */
  suffixIcon?: ReactNode
}

const row = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    flexDirection: 'row',
    paddingHorizontal: spacing('x3'),
    paddingVertical: spacing('x4')
  })
)
/** Padding of a checkbox without a label. Makes the round touch target large enough to press. */
const boxWithoutLabel = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({ flexDirection: 'row', alignSelf: 'flex-start', padding: spacing('x3', 2) })
)
const content = themedStyle(({ spacing }: Vimble): ViewStyle => ({ flex: 1, paddingHorizontal: spacing('x3') }))

export function createCheckbox(foundation: Foundation) {
  const { useVimble, Surface, Text, defaultTestIDs } = foundation
  const [CheckboxProvider, useCheckbox] = createFamilyContext<CheckboxState>(
    "Component must be wrapped within Vimble's Checkbox"
  )
  const useCheckboxText = () => rowTextColors(useCheckbox().state)
  const CheckboxIndicator = createCheckboxIndicator(foundation, useCheckbox)
  const { CheckboxIcon, CheckboxIconChevronDown } = createCheckboxIcons(foundation, useCheckbox)
  const defaultTestID = defaultTestIDs ? 'vimble-checkbox' : undefined

  const Root = ({
    checked,
    onCheckedChange,
    suffixIcon,
    style,
    children,
    testID = defaultTestID,
    ...rest
  }: CheckboxProps) => {
    const vimble = useVimble()
    const { props, state } = usePressableState({
      role: 'checkbox',
      'aria-checked': checked === 'indeterminate' ? 'mixed' : Boolean(checked),
      ...rest,
      testID,
      backgroundColor: rowBackground,
      foregroundColor: pressedOverlay,
      borderRadius: children ? undefined : (vimble.selectionControlsCheckboxBorderRadius() ?? 'full'),
      onPress: () => onCheckedChange?.(Boolean(checked)),
      style: [children ? row(vimble) : boxWithoutLabel(vimble), style]
    })
    return (
      <Surface.Pressable {...props}>
        <CheckboxProvider checked={checked} state={state}>
          <CheckboxIndicator />
          {children ? <View style={content(vimble)}>{children}</View> : null}
          {suffixIcon}
        </CheckboxProvider>
      </Surface.Pressable>
    )
  }

  const CheckboxLabel = (props: TextProps) => (
    <Text typography="body/s" color={useCheckboxText().textColor} {...props} />
  )
  CheckboxLabel.displayName = 'Checkbox.Label'

  const CheckboxSecondaryText = (props: TextProps) => (
    <Text typography="body/xs" color={useCheckboxText().secondaryTextColor} {...props} />
  )
  CheckboxSecondaryText.displayName = 'Checkbox.SecondaryText'

  const Checkbox = withStaticProperties(Root, {
    Indicator: CheckboxIndicator,
    Icon: CheckboxIcon,
    IconChevronDown: CheckboxIconChevronDown,
    Label: CheckboxLabel,
    SecondaryText: CheckboxSecondaryText,
    displayName: 'Checkbox'
  })
  return { Checkbox, useCheckbox }
}
