import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

/** Photos or videos with a title. */
export function MediaLayout({ title, children }: { title: string; children?: ReactNode }) {
  const { mediaLayout: styles } = useTheme()
  return (
    <View style={styles.container}>
      <Text type={Text.types.SubText2} style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  )
}
