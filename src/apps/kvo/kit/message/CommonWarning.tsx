import { asButtonInText } from '@vimble/foundation/asButtonInText'
import { View } from 'react-native'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

interface CommonWarningProps {
  title?: string
  message?: string
  /** Shown after the message. */
  ctaTitle?: string
  handleCTA?: () => void
}

/** Warning that can end in a link. */
export function CommonWarning({ title = '', message = '', ctaTitle, handleCTA }: CommonWarningProps) {
  const { waringStyles: look } = useTheme()
  return (
    <View style={look.container}>
      <View style={look.header}>
        <IconDorvelle name={IconDorvelle.icons.WarningOutlined} style={look.icon} />
        <Text type={Text.types.BodyBold2} style={look.title}>
          {title.trim()}
        </Text>
      </View>
      <View style={look.body}>
        <Text type={Text.types.BodyRegular2} style={look.text}>
          {`${message.trim()} `}
          {ctaTitle ? (
            <Text {...asButtonInText} type={Text.types.Button} style={look.ctaTitle} onPress={handleCTA}>
              {ctaTitle}
            </Text>
          ) : null}
        </Text>
      </View>
    </View>
  )
}
