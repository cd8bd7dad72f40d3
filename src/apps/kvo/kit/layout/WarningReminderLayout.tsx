import { type StyleProp, View, type ViewStyle } from 'react-native'
import { IconDorvelle } from '../icons/IconDorvelle'
import { boldPassages } from '../text/passages'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

interface WarningReminderLayoutProps {
  /** Text between `<b>` and `</b>` is bold. */
  title: string
  containerStyle?: StyleProp<ViewStyle>
}

/** One-line reminder with a warning icon. */
export function WarningReminderLayout({ title, containerStyle }: WarningReminderLayoutProps) {
  const { listHeaderAdCreditsInfo: look } = useTheme()
  return (
    <View style={[look.container, containerStyle]}>
      <IconDorvelle name={IconDorvelle.icons.WarningOutlined} style={look.icon} />
      <Text
        type={Text.types.Button}
        style={look.title}
        isParsedText
        parsedTextProps={{ parse: [boldPassages(look.bold)] }}
      >
        {title}
      </Text>
    </View>
  )
}
