import type { Glyph } from '@vimble/icon/Glyph'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'

interface ServiceOverviewProps {
  icon?: Glyph
  title: string
  description: string
}

/** Describes one benefit of the insights. */
export function ServiceOverview({ icon, title, description }: ServiceOverviewProps) {
  const { spacing } = useVimble()
  return (
    <View style={[styles.row, { gap: spacing('x4') }]}>
      {icon && (
        <Surface backgroundColor="fill/neutral/primary" borderRadius="full" style={{ padding: spacing('x3') }}>
          <Icon icon={icon} width={24} height={24} />
        </Surface>
      )}
      <View style={styles.texts}>
        <Text typography="label/m">{title}</Text>
        <Text typography="body/s">{description}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 }
})
