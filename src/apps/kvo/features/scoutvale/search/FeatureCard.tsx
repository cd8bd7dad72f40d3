import { Chart5StatisticsGraph3Outline } from '@vimble/icons/Chart5StatisticsGraph3Outline'
import { ChecklistBoxCheckListSearchOutline } from '@vimble/icons/ChecklistBoxCheckListSearchOutline'
import { LaunchRocketOutline } from '@vimble/icons/LaunchRocketOutline'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'

const icons = {
  checklist: ChecklistBoxCheckListSearchOutline,
  chart: Chart5StatisticsGraph3Outline,
  launch: LaunchRocketOutline
}

interface FeatureCardProps {
  icon: keyof typeof icons
  title: string
  description: string
}

/** Describes one benefit of Scoutvale. */
export function FeatureCard({ icon, title, description }: FeatureCardProps) {
  const { spacing, color } = useVimble()
  const Icon = icons[icon]
  return (
    <View style={[styles.row, { gap: spacing('x3') }]}>
      <Surface backgroundColor="fill/neutral/primary" borderRadius="full" style={{ padding: spacing('x3') }}>
        <Icon fill={color('icon/active/primary')} />
      </Surface>
      <View style={[styles.texts, { gap: spacing('x1') }]}>
        <Text typography="label/m">{title}</Text>
        <Text typography="body/s" color="text/active/secondary">
          {description}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  texts: { flex: 1, paddingVertical: 4 }
})
