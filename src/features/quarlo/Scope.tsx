import { formatDate } from '@core/dates/formatDate'
import { Text } from '@vimble/packages/shared-features'
import { useAtomValue } from 'jotai'
import { StyleSheet, View } from 'react-native'
import { periodAtom, selectionAtom } from './state/salesAtoms'
import { useTexts } from './texts/useTexts'

/** Shows the place and the period that the prices and sales below are for. */
export function Scope() {
  const t = useTexts()
  const selection = useAtomValue(selectionAtom)
  const { startDate, endDate } = useAtomValue(periodAtom)
  const day = (date: string) => formatDate(date, 'D MMM YYYY')
  return (
    <View style={styles.column}>
      <Text typography="title/xs" role="heading" testID="quarlo-scope">
        {selection?.name ?? t('country')}
      </Text>
      <Text typography="body/xs" color="text/active/secondary">
        {t('period', { from: day(startDate), to: day(endDate) })}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({ column: { gap: 4, padding: 16 } })
