/*
 * Feeds the shared transactions card with the project's rows by month. The store's intent selects
 * both the rows and the columns, so the two have to be derived from the same value to match.
 */
import { observer } from 'mobx-react-lite'
import { Module } from '../../../kit/hooks/useFeedbackSubmission'
import { useStore } from '../../../stores/StoreProvider'
import { PastTransactionsCard } from '../page/PastTransactionsCard'
import { getProjectInsightsPastTransactionColumns } from '../transactions/columns'
import { usePastTransactionTabularData } from '../transactions/usePastTransactionTabularData'

/** Past sales or rentals of the selected unit type. */
export const PastTransactionsSubSection = observer(() => {
  // `projectDetails` may be undefined, and the columns are then chosen without a property type
  // group.
  const { intentType, projectDetails } = useStore().unitInsightsData
  const { projectInsightsData } = usePastTransactionTabularData(intentType)
  return (
    <PastTransactionsCard
      module={Module.ProjectPastTransactions}
      columns={getProjectInsightsPastTransactionColumns(projectDetails?.property_type_group, intentType)}
      months={projectInsightsData}
    />
  )
})
