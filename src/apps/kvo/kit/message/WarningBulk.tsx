import { injectViewId } from '@platform/react/injectViewId'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { type GlyphName, IconDorvelle } from '../icons/IconDorvelle'
import type { ParsedTextProps } from '../text/ParsedText'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

interface WarningTip {
  text: string
  icon?: GlyphName
  onPress?: () => void
}

interface WarningBulkProps {
  id: string
  title?: string
  titleStyle?: StyleProp<TextStyle>
  titleContainerStyle?: StyleProp<ViewStyle>
  description?: string | readonly string[]
  /** Formats parts of the descriptions. */
  descriptionParsedTextProps?: Partial<ParsedTextProps>
  tip?: WarningTip | readonly WarningTip[]
  outlined?: boolean
  containerStyle?: StyleProp<ViewStyle>
  iconStyle?: StyleProp<TextStyle>
}

const listOf = <T,>(one: T | readonly T[] | undefined): T[] => (one === undefined ? [] : ([one].flat() as T[]))

/** Warning with descriptions and tips. */
export function WarningBulk({
  id,
  title,
  titleStyle,
  titleContainerStyle,
  description,
  descriptionParsedTextProps,
  tip,
  outlined = false,
  containerStyle,
  iconStyle
}: WarningBulkProps) {
  const { warningBulk: styles } = useTheme()
  return (
    <View {...injectViewId(`${id}-container`)} style={[styles.container, outlined && styles.outlined, containerStyle]}>
      <View style={[styles.row, titleContainerStyle]}>
        <IconDorvelle
          {...injectViewId(`${id}-icon`)}
          name={IconDorvelle.icons.WarningOutlined}
          style={[styles.icon, iconStyle]}
        />
        <Text id={`${id}-title`} type={Text.types.Button} style={[styles.title, titleStyle]}>
          {title}
        </Text>
      </View>
      {listOf(description).map(text => (
        <Text
          key={text}
          id={`${id}-description`}
          type={Text.types.CaptionText}
          style={styles.text}
          isParsedText={descriptionParsedTextProps !== undefined}
          parsedTextProps={descriptionParsedTextProps}
        >
          {text}
        </Text>
      ))}
      {listOf(tip).map(({ text, icon, onPress }) => (
        <Text
          key={text}
          id={`${id}-tip`}
          role={onPress && 'button'}
          type={Text.types.BodyBold4}
          style={[styles.tip, onPress && styles.pressableTip]}
          onPress={onPress}
        >
          {icon && <IconDorvelle name={icon} style={[styles.tipIcon, onPress && styles.pressableTip]} />}
          {icon && '  '}
          {text}
        </Text>
      ))}
    </View>
  )
}
