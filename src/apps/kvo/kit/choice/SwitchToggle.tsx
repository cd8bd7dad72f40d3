/*
 * Draws a switch whose thumb slides over a track with an on or off label. `isOn` sets the label,
 * the colours and the thumb's target position, and an effect animates the thumb whenever that
 * target changes. A press only calls `onChangeValue`. The component is memoised, so a parent that
 * passes new style objects or handlers each time still makes it render again.
 */
import { memo, useEffect } from 'react'
import { Animated, Easing, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { useValue } from '../../base/hooks/useValue'
import { Loader } from '../Loader'
import { Touchable, type TouchableProps } from '../press/Touchable'
import { Text } from '../text/Text'
import { Colors, Platform as Design, useTheme } from '../theme'

export const TRACK_WIDTH = 48
export const THUMB_WIDTH = 24

/** How far the thumb sticks out at either end. */
const OFFSET = 6

/**
 * `onPress` is left out because `onChangeValue` takes its place. The remaining touchable props,
 * such as `disabled`, are passed on.
 */
interface SwitchToggleProps extends Omit<TouchableProps, 'style' | 'children' | 'onPress'> {
  isOn?: boolean
  /** Called on every press. Update `isOn` here. */
  onChangeValue?: TouchableProps['onPress']
  isLabelHidden?: boolean
  /** Shows a spinner instead of the switch, for example during a request. */
  showIndicator?: boolean
  indicatorStyle?: StyleProp<ViewStyle>
  styleTrack?: StyleProp<ViewStyle>
  styleThumb?: StyleProp<ViewStyle>
  /** Colour of the track while the switch is on, despite the name. */
  customBgTrackOff?: string
  customLabelColorOff?: string
  /**
   * Replaces `OFFSET` in the on position only. Zero counts as not set.
   */
  animationOffset?: number
}

function SwitchToggleBase({
  id,
  isOn = false,
  onChangeValue,
  isLabelHidden = false,
  showIndicator = false,
  indicatorStyle,
  styleTrack,
  styleThumb,
  customBgTrackOff = Colors.cinnabar,
  customLabelColorOff = Colors.cinnabar,
  animationOffset,
  ...rest
}: SwitchToggleProps) {
  const { switchToggle: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const trackWidth = Design.SizeScale(TRACK_WIDTH)
  const thumbWidth = Design.SizeScale(THUMB_WIDTH)
  // Reads a width from a style that may be nested or missing. It has to be a number, because the
  // shift is calculated from it.
  const widthOf = (style: StyleProp<ViewStyle>) => StyleSheet.flatten(style)?.width as number | undefined
  // Free track plus the overhang. With widths of 48 and 24 the thumb moves to 48 - 24 + 6 = 30,
  // which is 6 past the end of the track. A `styleTrack` with a width of 60 makes it 42.
  const shiftWhenOn =
    (widthOf(styleTrack) ?? trackWidth) - (widthOf(styleThumb) || thumbWidth) + (animationOffset || OFFSET)
  // Off is 6 to the left of the track's start, whatever the custom widths are.
  const shift = isOn ? shiftWhenOn : -OFFSET

  const translateX = useValue(new Animated.Value(shift))
  useEffect(() => {
    // The native driver isn't available on the web, so there the animation runs in JavaScript.
    const move = Animated.timing(translateX, {
      toValue: shift,
      duration: 500,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: Platform.OS !== 'web'
    })
    move.start()
    // Stops a running move before the next one starts, so that two quick changes don't compete for
    // the thumb, and also on unmount.
    return () => move.stop()
  }, [translateX, shift])

  // Must stay below the hooks, which have to run in the same order whether the spinner or the
  // switch is shown.
  if (showIndicator) return <Loader style={indicatorStyle} />
  return (
    <Touchable
      role="switch"
      aria-checked={isOn}
      hitSlop={12}
      {...rest}
      id={id}
      onPress={onChangeValue}
      style={[styles.track, { width: trackWidth, backgroundColor: isOn ? customBgTrackOff : Colors.white }, styleTrack]}
    >
      <View style={[styles.labelView, { alignItems: isOn ? 'flex-start' : 'flex-end' }]}>
        {isLabelHidden ? null : (
          <Text
            id={id && `${id}-title`}
            type={Text.types.CaptionTinyBold}
            style={[styles.label, { color: isOn ? Colors.white : customLabelColorOff }]}
          >
            {formatMessage({ id: isOn ? 'toggle.on' : 'toggle.off' })}
          </Text>
        )}
      </View>
      <Animated.View
        style={[
          styles.thumb,
          { width: thumbWidth, height: thumbWidth, borderRadius: thumbWidth / 2 },
          styleThumb,
          { transform: [{ translateX }] }
        ]}
      />
    </Touchable>
  )
}

/** Controlled switch. */
export const SwitchToggle = memo(SwitchToggleBase)
