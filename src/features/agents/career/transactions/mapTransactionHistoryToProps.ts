import type { AgentProfileEntity } from '@core/database/AgentProfileEntity'
import type { Translate } from '../../texts/useAgentsTranslation'
import { clientKinds, propertyTypes, TRANSACTION_KEYS } from './transactionKinds'

export interface FilterItem {
  title: string
  count: number
  /** Text with the number of homes of each property type. */
  caption?: string
}

export interface FilterGroup {
  title: string
  id: 'transactionType' | 'clientType'
  items: FilterItem[]
}

export function mapTransactionHistoryToProps(
  history: AgentProfileEntity['transactionHistory'],
  t: Translate
): FilterGroup[] {
  if (!history) return []
  const { transactionType, clientType } = history
  const hasTransactions = ({ count }: FilterItem) => count > 0
  return [
    {
      title: t('filter_transaction_type'),
      id: 'transactionType',
      items: TRANSACTION_KEYS.map(([key, label]) => {
        const transactions = transactionType?.[key]
        const homes = propertyTypes.map(([type, name]) => ({
          title: t(name),
          count: Number(transactions?.[type]?.count ?? 0)
        }))
        const caption = homes.filter(hasTransactions).map(({ title, count }) => `${title} (${count})`)
        return { title: t(label), count: Number(transactions?.count ?? 0), caption: caption.join(' • ') }
      }).filter(hasTransactions)
    },
    {
      title: t('filter_client_type'),
      id: 'clientType',
      items: clientKinds
        .map(([key, label]) => ({ title: t(label), count: Number(clientType?.[key] ?? 0) }))
        .filter(hasTransactions)
    }
  ]
}
