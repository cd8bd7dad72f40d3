import { Text, useVimble } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'

export function RecommendedModulesPriceTag({ value }: { value: string }) {
  const { color, spacing } = useVimble()
  const { formatMessage } = useLocalize()
  return (
    <View style={[styles.row, { borderColor: color('border/active/secondary'), paddingTop: spacing('x2') }]}>
      <Text typography="label/s">{`${formatMessage({ id: 'lexmire.from' })} S$ ${value}`}</Text>
      <Text typography="label/xs">{`/${formatMessage({ id: 'lexmire.month' })}`}</Text>
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'baseline', borderTopWidth: 1 } })
