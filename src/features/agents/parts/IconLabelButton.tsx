import type { Glyph } from '@vimble/icon/Glyph'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/agent-profile'
import type { ComponentProps } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

interface IconLabelButtonProps extends Omit<ComponentProps<typeof Surface.Pressable>, 'children' | 'style'> {
  icon?: Glyph
  label: string
  style?: StyleProp<ViewStyle>
}

/** Button for an action on a photo or video. */
export function IconLabelButton({ icon, label, disabled = false, style, ...rest }: IconLabelButtonProps) {
  const { spacing } = useVimble()
  return (
    <Surface.Pressable
      testID="iconLabelButton"
      role="button"
      {...rest}
      disabled={disabled}
      backgroundColor="fill/active/tertiary"
      borderRadius="medium"
      style={[styles.button, { padding: spacing('x2'), gap: spacing('x1') }, style]}
    >
      {icon && (
        <Icon icon={icon} width={32} height={32} color={disabled ? 'icon/neutral/primary' : 'icon/active/tertiary'} />
      )}
      <Text
        typography="caption/s"
        color={disabled ? 'text/neutral/primary' : 'text/active/tertiary'}
        style={styles.label}
      >
        {label}
      </Text>
    </Surface.Pressable>
  )
}

const styles = StyleSheet.create({
  button: { width: 94, alignItems: 'center', justifyContent: 'center' },
  label: { textAlign: 'center' }
})
