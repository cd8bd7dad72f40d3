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
  const { listHeaderAdCreditsInfo: styles } = useTheme()
  return (
    <View style={[styles.container, containerStyle]}>
      <IconDorvelle name={IconDorvelle.icons.WarningOutlined} style={styles.icon} />
      <Text
        type={Text.types.Button}
        style={styles.title}
        isParsedText
        parsedTextProps={{ parse: [boldPassages(styles.bold)] }}
      >
        {title}
      </Text>
    </View>
  )
}
