import type { Glyph } from '@vimble/icon/Glyph'
import { Icon, Text, useVimble } from '@vimble/packages/agent-profile'
import { StyleSheet, View } from 'react-native'

export interface IconLabelItem {
  icon?: Glyph
  label: string
}

export function IconLabelList({ items }: { items: readonly IconLabelItem[] }) {
  const { spacing } = useVimble()
  return (
    <View style={{ gap: spacing('x3') }}>
      {items.map(({ icon, label }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two items may have the same label
        <View key={`${label}-${index}`} style={[styles.row, { gap: spacing('x2'), paddingVertical: spacing('x1') }]}>
          {icon && <Icon icon={icon} />}
          <Text typography="body/s" style={styles.label}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, label: { flexShrink: 1 } })
