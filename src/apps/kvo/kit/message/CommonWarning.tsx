import { inlineButtonProps } from '@vimble/foundation/inlineButtonProps'
import { View } from 'react-native'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

interface CommonWarningProps {
  title?: string
  message?: string
  /** Text of the link after the message. */
  ctaTitle?: string
  handleCTA?: () => void
}

/** Warning that can end in a link. */
export function CommonWarning({ title = '', message = '', ctaTitle, handleCTA }: CommonWarningProps) {
  const { waringStyles: styles } = useTheme()
  return (
    <View style={styles.container}>
      <View style={styles.header}>
        <IconDorvelle name={IconDorvelle.icons.WarningOutlined} style={styles.icon} />
        <Text type={Text.types.BodyBold2} style={styles.title}>
          {title.trim()}
        </Text>
      </View>
      <View style={styles.body}>
        <Text type={Text.types.BodyRegular2} style={styles.text}>
          {`${message.trim()} `}
          {ctaTitle ? (
            <Text {...inlineButtonProps} type={Text.types.Button} style={styles.ctaTitle} onPress={handleCTA}>
              {ctaTitle}
            </Text>
          ) : null}
        </Text>
      </View>
    </View>
  )
}
