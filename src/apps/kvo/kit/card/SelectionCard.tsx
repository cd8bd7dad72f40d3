/*
 * Renders a pressable surface with an icon and a one-line label. It holds no state: `isSelected`
 * decides the border, the label's colour and the selected props, and a press just runs `onPress`,
 * so the parent has to pass a new `isSelected` for the card to change.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { selectedProps } from '@vimble/foundation/selectedProps'
import type { Glyph } from '@vimble/icon/Glyph'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { type StyleProp, View, type ViewStyle } from 'react-native'

interface SelectionCardProps {
  /**
   * Prefix for the view IDs of the parts: `plan` gives `plan-surface`, `plan-icon` and
   * `plan-label`.
   */
  id: string
  icon: Glyph
  label: string
  isSelected?: boolean
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

export function SelectionCard({ id, icon, label, isSelected = false, onPress, style }: SelectionCardProps) {
  const { spacing } = useVimble()
  // Used for both the border and the padding, which have to change together.
  const borderWidth = isSelected ? 2 : 1
  return (
    <Surface.Pressable
      {...injectViewId(`${id}-surface`)}
      {...selectedProps(isSelected)}
      onPress={onPress}
      borderRadius="medium"
      borderWidth={borderWidth}
      borderColor={isSelected ? 'border/active/tertiary' : 'border/active/primary'}
      backgroundColor={({ pressed }) => (pressed ? 'fill/pressed/primary' : undefined)}
      // Compensate for the wider border, so that the label doesn't move.
      style={[{ padding: spacing('x4', borderWidth), gap: spacing('x2') }, style]}
    >
      <View {...injectViewId(`${id}-icon`)}>
        <Icon icon={icon} />
      </View>
      <Text
        {...injectViewId(`${id}-label`)}
        typography="body/xs"
        color={isSelected ? 'text/active/primary' : 'text/inactive/secondary'}
        numberOfLines={1}
      >
        {label}
      </Text>
    </Surface.Pressable>
  )
}
