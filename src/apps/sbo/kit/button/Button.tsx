import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import type { GlyphName } from '../icons/GlyphName'
import { Icon } from '../icons/Icon'
import { Touchable, type TouchableProps } from '../press/Touchable'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'

export interface ButtonProps extends Omit<TouchableProps, 'children' | 'disabled' | 'onPress'> {
  /** A button without a title needs an `aria-label`. */
  title?: string
  textStyle?: StyleProp<TextStyle>
  iconStart?: GlyphName
  iconStyle?: StyleProp<TextStyle>
  iconEnd?: GlyphName
  iconEndStyle?: StyleProp<TextStyle>
  /** Lets the title fill the row, so that `iconEnd` is at the right edge. */
  expanded?: boolean
  disabled?: boolean
  onPress?: () => void
}

interface ButtonVariant {
  box?: ViewStyle
  disabledBox?: ViewStyle
  color: string
  disabledColor: string
}

function ButtonView({
  variant,
  title,
  textStyle,
  iconStart,
  iconStyle,
  iconEnd,
  iconEndStyle,
  expanded = false,
  disabled = false,
  onPress,
  style,
  ...rest
}: ButtonProps & { variant: ButtonVariant }) {
  const color = { color: disabled ? variant.disabledColor : variant.color }
  return (
    <Touchable
      activeOpacity={0.6}
      {...rest}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={[styles.row, variant.box, disabled && variant.disabledBox, style]}
    >
      {iconStart ? <Icon iconName={iconStart} style={[color, iconStyle]} /> : null}
      {title ? <Text style={[styles.title, color, expanded && styles.expanded, textStyle]}>{title}</Text> : null}
      {iconEnd ? <Icon iconName={iconEnd} style={[color, iconEndStyle]} /> : null}
    </Touchable>
  )
}

const solid: ViewStyle = { minHeight: 48, borderRadius: 4, paddingHorizontal: 16 }

const plain: ButtonVariant = { color: Colors.text, disabledColor: Colors.black38 }
const outlined: ButtonVariant = {
  box: { ...solid, borderWidth: 1, borderColor: Colors.primaryBrandingColor },
  disabledBox: { borderColor: Colors.buttonDisableBorderColor },
  color: Colors.primaryBrandingColor,
  disabledColor: Colors.textDisabledMode
}
const contained: ButtonVariant = {
  box: { ...solid, backgroundColor: Colors.primaryBrandingColor },
  disabledBox: { backgroundColor: Colors.secondaryLightGray },
  color: Colors.white,
  disabledColor: Colors.white
}

/**
 * A button with text and icons. `Button.Contained` is for a screen's main action, `Button.Outlined` for the second one.
 */
export const Button = Object.assign((props: ButtonProps) => <ButtonView variant={plain} {...props} />, {
  Outlined: (props: ButtonProps) => <ButtonView variant={outlined} {...props} />,
  Contained: (props: ButtonProps) => <ButtonView variant={contained} {...props} />
})

const styles = StyleSheet.create({
  row: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 8,
    paddingVertical: 4
  },
  title: { ...Fonts.weight500_16, flexShrink: 1, textAlign: 'center' },
  expanded: { flexGrow: 1, textAlign: 'left' }
})
