import { StyleSheet, type ViewProps } from 'react-native'
import Animated, { interpolateColor, useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated'
import type { Foundation } from '../foundation/createFoundation'
import { CheckLargeCheckmarkFill } from '../icons/CheckLargeCheckmarkFill'
import type { SpinnerColor } from '../spinner/createSpinner'
import type { PressableState } from '../surface/pressableState'
import type { ColorToken } from '../theme/tokenPaths'

/** State that a switch shares with its parts. */
export interface SwitchState {
  checked?: boolean
  state: PressableState
  isLoading?: boolean
}

interface Preset {
  knobColor: ColorToken
  knobBorderColor: ColorToken
  knobIconColor: ColorToken
  trackDisabledColor: ColorToken
  trackBorderWidth: number
}

const enabledPreset: Preset = {
  knobColor: 'fill/neutral/secondary',
  knobBorderColor: 'border/active/secondary',
  knobIconColor: 'icon/success/primary',
  trackDisabledColor: 'fill/inactive/primary',
  trackBorderWidth: 0
}
const disabledPreset: Preset = {
  knobColor: 'fill/inactive/primary',
  knobBorderColor: 'border/inactive/primary',
  knobIconColor: 'icon/inactive/primary',
  trackDisabledColor: 'fill/inactive/primary',
  trackBorderWidth: 1
}

/** Distance of the knob from the track's centre when it is at either end. */
const KNOB_TRANSLATE_X = 10
const DURATION = 200
const ICON_SIZE = 14

export function createSwitchIndicator({ useVimble, Icon, Spinner }: Foundation, useSwitch: () => SwitchState) {
  function useSwitchIndicator(disabled: boolean, checked: boolean) {
    const { color } = useVimble()
    const spinnerColor: SpinnerColor = checked ? 'green' : 'dark'
    return {
      getPreset: () => ({ ...(disabled ? disabledPreset : enabledPreset), spinnerColor }),
      backgroundInterpolateColor: {
        fillNeutralTertiary: color('fill/neutral/tertiary'),
        fillBrandGreen: color('fill/brand/green')
      },
      borderInterpolateColor: {
        borderInactivePrimary: color('border/inactive/primary'),
        borderSuccessPrimary: color('border/success/primary')
      }
    }
  }

  function SwitchIndicator({ style, ...rest }: ViewProps) {
    const { color } = useVimble()
    const { checked = false, isLoading, state } = useSwitch()
    const { disabled } = state
    const { getPreset, backgroundInterpolateColor, borderInterpolateColor } = useSwitchIndicator(disabled, checked)
    const { knobColor, knobBorderColor, knobIconColor, trackDisabledColor, trackBorderWidth, spinnerColor } =
      getPreset()
    const disabledTrackColor = color(trackDisabledColor)
    const { fillNeutralTertiary, fillBrandGreen } = backgroundInterpolateColor
    const { borderInactivePrimary, borderSuccessPrimary } = borderInterpolateColor

    const knobPosition = useDerivedValue(() => withTiming(checked ? 1 : 0, { duration: DURATION }))
    const track = useAnimatedStyle(() => {
      const blend = (off: string, on: string) => interpolateColor(knobPosition.value, [0, 1], [off, on])
      return {
        backgroundColor: disabled ? disabledTrackColor : blend(fillNeutralTertiary, fillBrandGreen),
        borderColor: disabled ? borderInactivePrimary : blend(borderInactivePrimary, borderSuccessPrimary)
      }
    })
    const knob = useAnimatedStyle(() => ({
      transform: [{ translateX: knobPosition.value * 2 * KNOB_TRANSLATE_X - KNOB_TRANSLATE_X }]
    }))
    const knobIcon = useAnimatedStyle(() => ({ opacity: knobPosition.value }))

    return (
      <Animated.View {...rest} style={[styles.switchTrack, { borderWidth: trackBorderWidth }, style, track]}>
        <Animated.View
          style={[
            styles.knobContainer,
            { backgroundColor: color(knobColor), borderColor: color(knobBorderColor) },
            knob
          ]}
        >
          {isLoading ? (
            <Spinner size="xsmall" color={spinnerColor} />
          ) : (
            <Animated.View style={knobIcon}>
              <Icon icon={CheckLargeCheckmarkFill} width={ICON_SIZE} height={ICON_SIZE} color={knobIconColor} />
            </Animated.View>
          )}
        </Animated.View>
      </Animated.View>
    )
  }
  SwitchIndicator.displayName = 'Switch.Indicator'

  return SwitchIndicator
}

const styles = StyleSheet.create({
  switchTrack: {
    width: 52,
    height: 24,
    borderRadius: 12,
    marginVertical: 8,
    alignItems: 'center',
    justifyContent: 'center'
  },
  knobContainer: {
    width: 32,
    height: 32,
    borderRadius: 100,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0px 2px 4px rgba(0, 0, 0, 0.08)'
  }
})
