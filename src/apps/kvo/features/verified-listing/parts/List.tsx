import { Text, useVimble } from '@vimble/packages/kelvaro'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

interface ListProps {
  title?: string
  body: string
  /** Shown in front of the body. */
  leftSlot?: ReactNode
}

export function List({ title, body, leftSlot }: ListProps) {
  const { spacing } = useVimble()
  return (
    <View style={{ gap: spacing('x1') }}>
      {title ? (
        <Text role="heading" typography="title/xs">
          {title}
        </Text>
      ) : null}
      <View style={[styles.row, { gap: spacing('x3') }]}>
        {leftSlot}
        <Text typography="body/s" numberOfLines={2} ellipsizeMode="tail" style={styles.body}>
          {body}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, body: { flex: 1 } })
