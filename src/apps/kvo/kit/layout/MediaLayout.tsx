import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

/** Photos or videos with a title. */
export function MediaLayout({ title, children }: { title: string; children?: ReactNode }) {
  const { mediaLayout: look } = useTheme()
  return (
    <View style={look.container}>
      <Text type={Text.types.SubText2} style={look.title}>
        {title}
      </Text>
      {children}
    </View>
  )
}
