import { View } from 'react-native'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

export function WarningBadge({ title }: { title?: string }) {
  const { warningBadge } = useTheme()
  return (
    <View style={warningBadge.container}>
      <IconDorvelle name={IconDorvelle.icons.Warning} style={warningBadge.icon} />
      <Text type={Text.types.BodySmall1} style={warningBadge.text}>
        {title}
      </Text>
    </View>
  )
}
