/*
 * Shows an icon beside a detail text and, if given, a second text below that can hold pressable
 * passages. The base styles come from the theme, and each style prop is merged after its theme
 * counterpart, so the caller wins where both set a property.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { type GlyphName, IconDorvelle } from '../icons/IconDorvelle'
import type { ParsedTextProps } from '../text/ParsedText'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

interface InlineAlertsProps {
  /**
   * Prefix for the text ids: "credits" gives "credits-alerts-detail" and
   * "credits-alerts-sub-detail".
   */
  id: string
  icon: GlyphName
  detail: string
  /** Additional text below `detail`, formatted with `parsedTextProps`. */
  sub?: string
  /**
   * Reaches only the `sub` text, so patterns given here don't apply to `detail` and do nothing
   * when `sub` is missing or empty.
   */
  parsedTextProps?: Partial<ParsedTextProps>
  containerStyles?: StyleProp<ViewStyle>
  /**
   * Applies to the row that holds the icon and `detail`, not to `sub`, which sits outside it.
   */
  contentDetailStyles?: StyleProp<ViewStyle>
  iconStyle?: StyleProp<TextStyle>
  textDetailStyles?: StyleProp<TextStyle>
  textSubStyles?: StyleProp<TextStyle>
}

/** Message within the content of a screen. */
export function InlineAlerts({
  id,
  icon,
  detail,
  sub,
  parsedTextProps,
  containerStyles,
  contentDetailStyles,
  iconStyle,
  textDetailStyles,
  textSubStyles
}: InlineAlertsProps) {
  const { inlineAlertsStyle: styles } = useTheme()
  return (
    <View style={[styles.container, containerStyles]}>
      <View style={[styles.row, contentDetailStyles]}>
        <IconDorvelle name={icon} style={[styles.icon, iconStyle]} />
        <Text id={`${id}-alerts-detail`} type={Text.types.BodyRegular2} style={[styles.title, textDetailStyles]}>
          {detail}
        </Text>
      </View>
      {sub ? (
        <Text
          id={`${id}-alerts-sub-detail`}
          type={Text.types.BodyRegular2}
          style={[styles.text, textSubStyles]}
          isParsedText
          parsedTextProps={parsedTextProps}
        >
          {sub}
        </Text>
      ) : null}
    </View>
  )
}
