import { Icon, Surface, Text, useVimble } from '@vimble/packages/listing-creation'
import { Checkbox } from '@vimble/packages/listing-creation/Checkbox'
import type { ColorToken } from '@vimble/theme/tokenPaths'
import { withStaticProperties } from '@vimble/tokens/withStaticProperties'
import type { ComponentProps, ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'

interface CheckboxCardProps extends Omit<ComponentProps<typeof Checkbox>, 'children' | 'style'> {
  children: ReactNode
  style?: StyleProp<ViewStyle>
}

interface CheckboxCardImageProps extends ComponentProps<typeof Icon> {
  bgColor: ColorToken
}

const CheckboxCardImage = ({ bgColor, ...icon }: CheckboxCardImageProps) => {
  const { color, spacing } = useVimble()
  return (
    <View style={{ width: 40, height: 40, marginTop: spacing('x1'), marginRight: spacing('x4') }}>
      <View style={[styles.circle, { backgroundColor: color(bgColor) }]}>
        <Icon width={36} height={36} color="icon/active/tertiary" {...icon} />
      </View>
    </View>
  )
}

const CheckboxCardInfoTitle = (props: ComponentProps<typeof Text>) => (
  <Text typography="label/m" numberOfLines={1} {...props} />
)

const CheckboxCardInfoDescription = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.description, { marginTop: useVimble().spacing('x1') }, style]} />
)

const CheckboxCardInfoBadge = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.badge, { marginTop: useVimble().spacing('x1') }, style]} />
)

const CheckboxCardInfo = withStaticProperties(
  ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.info, style]} />,
  {
    Title: CheckboxCardInfoTitle,
    Description: CheckboxCardInfoDescription,
    Badge: CheckboxCardInfoBadge,
    displayName: 'CheckboxCardInfo'
  }
)

/** An option with an image. Only the checkbox reacts to presses. */
const CheckboxCardFrame = ({ children, style, checked, disabled, ...rest }: CheckboxCardProps) => (
  <Surface
    backgroundColor={disabled ? 'fill/inactive/primary' : 'surface'}
    borderColor={checked ? 'border/inactive/secondary' : 'border/inactive/primary'}
    borderWidth={1}
    style={[styles.card, disabled && styles.disabled, style]}
  >
    <View style={styles.content}>{children}</View>
    <Checkbox checked={checked} disabled={disabled} {...rest} />
  </Surface>
)

export const CheckboxCard = withStaticProperties(CheckboxCardFrame, {
  Image: CheckboxCardImage,
  Info: CheckboxCardInfo,
  displayName: 'CheckboxCard'
})

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    borderRadius: 16
  },
  disabled: { opacity: 0.5 },
  content: { flex: 1, flexDirection: 'row' },
  circle: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  info: { flex: 1 },
  description: { flexDirection: 'row', alignItems: 'center' },
  badge: { flexDirection: 'row' }
})
