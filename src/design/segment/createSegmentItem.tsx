import { StyleSheet, View, type ViewStyle } from 'react-native'
import { useDerivedValue, withTiming } from 'react-native-reanimated'
import type { Foundation } from '../foundation/createFoundation'
import { useChoiceKeys } from '../selection/controlKeys'
import { usePressableState } from '../surface/pressableState'
import { createBlendedText } from '../text/createBlendedText'
import { themedStyle } from '../theme/themedStyle'
import type { ColorToken } from '../theme/tokenPaths'
import type { Vimble } from '../theme/Vimble'
import type { SegmentItem, SegmentKey } from './placeIndicator'

interface SegmentItemProps {
  item: SegmentItem
  isActive: boolean
  onPress: (key: SegmentKey) => void
}

/** How long the selection takes to move, in ms. */
export const DURATION = 200
// Makes the touch target as high as the track.
const hitSlop = { top: 4, bottom: 4 }

const content = themedStyle(
  ({ spacing, borderRadius, segmentItemBorderRadius }: Vimble): ViewStyle => ({
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius(segmentItemBorderRadius()),
    paddingVertical: spacing('x2'),
    paddingHorizontal: spacing('x3'),
    gap: spacing('x1')
  })
)

const textColors = (disabled: boolean): [ColorToken, ColorToken] =>
  disabled ? ['text/inactive/tertiary', 'text/inactive/tertiary'] : ['text/active/secondary', 'text/active/tertiary']

function iconColor(disabled: boolean, isActive: boolean): ColorToken {
  if (disabled) return 'icon/inactive/tertiary'
  return isActive ? 'icon/active/tertiary' : 'icon/active/secondary'
}

export function createSegmentItem(foundation: Foundation) {
  const { useVimble, Surface, Icon } = foundation
  const BlendedText = createBlendedText(foundation)

  return function SegmentItemComponent({ item, isActive, onPress }: SegmentItemProps) {
    const vimble = useVimble()
    const { eventKey, label, icon, disabled } = item
    const { props, state } = usePressableState({
      role: 'radio',
      'aria-checked': isActive,
      ...useChoiceKeys(),
      disabled,
      hitSlop,
      backgroundColor: 'fill/transparency/secondary',
      borderRadius: vimble.segmentItemBorderRadius(),
      elevation: isActive ? 'hard/down/small' : undefined,
      style: styles.item,
      onPress: () => onPress(eventKey)
    })

    const progress = useDerivedValue<number>(() => withTiming(isActive ? 1 : 0, { duration: DURATION }))

    return (
      <Surface.Pressable {...props}>
        <View style={content(vimble)}>
          {icon && (
            // This view keeps a long label from squeezing the icon.
            <View>
              <Icon icon={icon} color={iconColor(state.disabled, isActive)} />
            </View>
          )}
          {label ? (
            <BlendedText
              typography="label/xs"
              progress={progress}
              colors={textColors(state.disabled)}
              numberOfLines={1}
              style={styles.label}
            >
              {label}
            </BlendedText>
          ) : null}
        </View>
      </Surface.Pressable>
    )
  }
}

const styles = StyleSheet.create({
  item: { height: 36, flex: 1, alignItems: 'center', justifyContent: 'center', zIndex: 1 },
  label: { flexShrink: 1 }
})
