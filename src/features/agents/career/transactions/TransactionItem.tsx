import { ChevronRightSmallOutline } from '@vimble/icons/ChevronRightSmallOutline'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/agent-profile'
import { Pressable, type PressableProps, StyleSheet, View } from 'react-native'
import type { FilterItem } from './mapTransactionHistoryToProps'

interface TransactionItemProps extends FilterItem, Omit<PressableProps, 'children' | 'style'> {}

/** Shows the number of transactions of one kind. */
export function TransactionItem({ title, count, caption, onPress, ...rest }: TransactionItemProps) {
  const { spacing } = useVimble()
  const row = [styles.row, { gap: spacing('x3') }]
  const content = (
    <>
      <Surface
        testID="transaction-item-count"
        borderColor="border/active/secondary"
        borderWidth={1}
        borderRadius="medium"
        style={styles.count}
      >
        <Text typography="title/s" testID="transaction-item-count-text">
          {count}
        </Text>
      </Surface>
      <View style={[styles.texts, { gap: spacing('x1') }]}>
        <Text typography="label/s" numberOfLines={1} testID="transaction-item-title">
          {title}
        </Text>
        {caption ? (
          <Text typography="caption/xs" numberOfLines={1} testID="transaction-item-caption">
            {caption}
          </Text>
        ) : null}
      </View>
      {onPress && count > 0 && (
        <Icon icon={ChevronRightSmallOutline} width={16} height={16} testID="transaction-item-chevron" />
      )}
    </>
  )
  if (!onPress) {
    return (
      <View testID="transaction-item-container" style={row}>
        {content}
      </View>
    )
  }
  return (
    <Pressable role="button" testID="transaction-item-container" {...rest} style={row} onPress={onPress}>
      {content}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  count: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 }
})
