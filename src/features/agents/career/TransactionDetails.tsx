import { useAtomValue } from 'jotai'
import type { Ref } from 'react'
import type { View } from 'react-native'
import { PageSection } from '../frame/PageSection'
import { Screen } from '../navigation/Screen'
import { useAgentsNavigation } from '../navigation/useAgentsNavigation'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { mapTransactionHistoryToProps } from './transactions/mapTransactionHistoryToProps'
import { TransactionSummary } from './transactions/TransactionSummary'
import { TransactionsFilter } from './transactions/TransactionsFilter'
import { transactionDetailsAtom } from './transactions/transactionAtoms'

/** Section with the number of the agent's transactions, by type and by client. */
export function TransactionDetails({ ref }: { ref?: Ref<View> }) {
  const t = useAgentsTranslation()
  const navigation = useAgentsNavigation()
  const { totalTransactions, transactionHistory } = useAtomValue(transactionDetailsAtom)
  if (!totalTransactions) return null
  return (
    <PageSection ref={ref} testID="transaction-details" title={t('transactions')} showDivider>
      <TransactionSummary
        totalTransactions={totalTransactions}
        title={t('transactions_counted', { count: totalTransactions, years: 3 })}
      />
      <TransactionsFilter
        filters={mapTransactionHistoryToProps(transactionHistory, t)}
        onItemPress={({ title }) => navigation.navigate(Screen.Transactions, { label: title })}
      />
    </PageSection>
  )
}
