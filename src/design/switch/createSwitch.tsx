import { StyleSheet, View, type ViewStyle } from 'react-native'
import { createFamilyContext } from '../foundation/createFamilyContext'
import type { Foundation } from '../foundation/createFoundation'
import { pressedOverlay, rowBackground, rowTextColors } from '../selection/rowRules'
import { usePressableState } from '../surface/pressableState'
import type { ControlProps } from '../surface/SurfaceProps'
import type { TextProps } from '../text/createText'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import { withStaticProperties } from '../tokens/withStaticProperties'
import { createSwitchIndicator, type SwitchState } from './createSwitchIndicator'

export interface SwitchProps extends ControlProps<'backgroundColor' | 'foregroundColor'> {
  checked?: boolean
  /** Called with the value before the press, not the new one. */
  onCheckedChange?: (checked: boolean) => void
  /** Shows a spinner. The switch can still be pressed, unless it is disabled, too. */
  isLoading?: boolean
}

const row = themedStyle(
  ({ spacing }: Vimble, bare: boolean): ViewStyle => ({
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: bare ? 'flex-start' : undefined,
    paddingVertical: spacing('x4'),
    paddingHorizontal: spacing('x3'),
    gap: spacing('x3')
  })
)

export function createSwitch(foundation: Foundation) {
  const { useVimble, Surface, Text, defaultTestIDs } = foundation
  const [SwitchProvider, useSwitch] = createFamilyContext<SwitchState>(
    "Component must be wrapped within Vimble's Switch"
  )
  const useSwitchText = () => rowTextColors(useSwitch().state)
  const SwitchIndicator = createSwitchIndicator(foundation, useSwitch)
  const defaultTestID = defaultTestIDs ? 'vimble-switch' : undefined

  const Root = ({
    checked,
    onCheckedChange,
    isLoading,
    style,
    children,
    testID = defaultTestID,
    ...rest
  }: SwitchProps) => {
    const { props, state } = usePressableState({
      role: 'switch',
      'aria-checked': Boolean(checked),
      'aria-busy': isLoading,
      ...rest,
      testID,
      backgroundColor: rowBackground,
      foregroundColor: pressedOverlay,
      onPress: () => onCheckedChange?.(Boolean(checked)),
      style: [row(useVimble(), !children), style]
    })
    return (
      <Surface.Pressable {...props}>
        <SwitchProvider checked={checked} state={state} isLoading={isLoading}>
          {children ? <View style={styles.content}>{children}</View> : null}
          <SwitchIndicator />
        </SwitchProvider>
      </Surface.Pressable>
    )
  }

  const SwitchLabel = (props: TextProps) => <Text typography="body/s" color={useSwitchText().textColor} {...props} />
  SwitchLabel.displayName = 'Switch.Label'

  const SwitchSecondaryText = (props: TextProps) => (
    <Text typography="body/xs" color={useSwitchText().secondaryTextColor} {...props} />
  )
  SwitchSecondaryText.displayName = 'Switch.SecondaryText'

  const Switch = withStaticProperties(Root, {
    Indicator: SwitchIndicator,
    Label: SwitchLabel,
    SecondaryText: SwitchSecondaryText,
    displayName: 'Switch'
  })
  return { Switch, useSwitch }
}

const styles = StyleSheet.create({ content: { flex: 1 } })
