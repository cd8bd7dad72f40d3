import { injectViewId } from '@platform/react/injectViewId'
import type { Glyph } from '@vimble/icon/Glyph'
import { Icon, Surface, Text } from '@vimble/packages/listing-creation'
import { useChoiceKeys } from '@vimble/selection/controlKeys'
import type { ColorToken } from '@vimble/theme/tokenPaths'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

interface BaseSelectionCardProps {
  id: string
  style?: StyleProp<ViewStyle>
  icon?: Glyph
  label: string
  onPress: () => void
  isSelected: boolean
  disabled?: boolean
}

function colorsOf({ isSelected, disabled }: Pick<BaseSelectionCardProps, 'isSelected' | 'disabled'>) {
  const colors = (border: ColorToken, text: ColorToken) => ({ border, text })
  if (disabled) return colors('border/inactive/tertiary', 'text/inactive/primary')
  if (isSelected) return colors('border/active/tertiary', 'text/active/primary')
  return colors('border/active/primary', 'text/inactive/secondary')
}

/** Selectable card for one option of a field. */
export function BaseSelectionCard(props: BaseSelectionCardProps) {
  const { id, style, icon, label, onPress, isSelected, disabled = false } = props
  const { border, text } = colorsOf(props)
  return (
    <Surface.Pressable
      role="radio"
      aria-checked={isSelected}
      {...useChoiceKeys()}
      {...injectViewId(`${id}-surface`)}
      disabled={disabled}
      onPress={onPress}
      borderRadius="medium"
      borderWidth={isSelected ? 2 : 1}
      borderColor={border}
      backgroundColor={({ pressed }) => {
        if (disabled && isSelected) return 'fill/inactive/primary'
        return pressed ? 'fill/pressed/primary' : 'surface'
      }}
      // Selected cards have a thicker border. Reduce their padding, so that the text doesn't move.
      style={[styles.card, { padding: isSelected ? 11 : 12 }, style]}
    >
      {icon && <Icon {...injectViewId(`${id}-icon`)} icon={icon} width={24} height={24} color="icon/active/primary" />}
      <Text {...injectViewId(`${id}-label`)} typography="body/xs" color={text} numberOfLines={1}>
        {label}
      </Text>
    </Surface.Pressable>
  )
}

const styles = StyleSheet.create({ card: { alignItems: 'center', justifyContent: 'center', gap: 4, minHeight: 48 } })
