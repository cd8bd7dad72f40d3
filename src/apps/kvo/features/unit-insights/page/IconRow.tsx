import type { Glyph } from '@vimble/icon/Glyph'
import { Icon, Text, useVimble } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'

export function IconRow({ items }: { items: { icon: Glyph; primaryText: string } }) {
  const { spacing } = useVimble()
  return (
    <View style={[styles.row, { gap: spacing('x2') }]}>
      <Icon icon={items.icon} width={20} height={20} color="icon/active/secondary" />
      <Text typography="body/s" style={styles.text}>
        {items.primaryText}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, text: { flex: 1 } })
