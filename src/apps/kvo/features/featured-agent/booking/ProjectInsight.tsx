import { StyleSheet, View } from 'react-native'
import { type GlyphName, IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'

interface ProjectInsightProps {
  /** Formatted number. `description` says what the number means. */
  title: string
  icon: GlyphName
  description: string
}

export function ProjectInsight({ title, icon, description }: ProjectInsightProps) {
  const { featuredAgentProjectInsight: themeStyles } = useTheme()
  return (
    <View style={styles.row}>
      <IconDorvelle name={icon} style={themeStyles.icon} />
      <View style={styles.texts}>
        <Text type={Text.types.BodyBold1}>{title}</Text>
        <Text type={Text.types.Caption}>{description}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  texts: { flex: 1 }
})
