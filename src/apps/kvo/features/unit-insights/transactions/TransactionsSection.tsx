import { Text } from '@vimble/packages/kelvaro'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { IntentType } from '../data/choices'
import { TransactionAccordion, type TransactionItem } from './TransactionAccordion'
import { useStyles } from './useStyles'

const TransactionTitle = ({ monthName }: { monthName: string }) => (
  <Text role="heading" typography="label/m">
    {monthName}
  </Text>
)

interface TransactionsSectionProps {
  monthName: string
  transaction: readonly TransactionItem[]
  /** IDs of the expanded transactions. Not a state of the section, because lists reuse sections for other months. */
  openIds: ReadonlySet<string>
  onToggle: (id: string) => void
  intentType?: IntentType
  isPropertyTypeHDB: boolean
}

const header = 'unit_insights.projectDetails.similarTransactions.transaction_header'

/** Transactions of one month. */
export function TransactionsSection({ monthName, transaction, openIds, ...rest }: TransactionsSectionProps) {
  const { formatMessage } = useLocalize()
  const styles = useStyles()
  return (
    <View style={styles.month}>
      <TransactionTitle monthName={monthName} />
      <View style={styles.columns}>
        <Text typography="label/m" color="text/active/primary" style={styles.half}>
          {formatMessage({ id: `${header}.price` })}
        </Text>
        <View style={styles.verticalDivider} />
        <Text typography="label/m" color="text/active/primary" style={styles.half}>
          {formatMessage({ id: `${header}.size` })}
        </Text>
      </View>
      {transaction.map(each => (
        <TransactionAccordion key={each.id} transaction={each} isExpanded={openIds.has(each.id)} {...rest} />
      ))}
    </View>
  )
}
