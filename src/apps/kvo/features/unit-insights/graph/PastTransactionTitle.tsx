import { Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useStore } from '../../../stores/StoreProvider'
import { ChartType, IntentType } from '../data/choices'
import { measures } from './series'
import { useStyles } from './useStyles'

/** Title that names the chart's values, unit type and years. */
export const PastTransactionTitle = observer(() => {
  const { formatMessage } = useLocalize()
  const { chartType = ChartType.MedianPrice, projectInsightsBedBath, intentType, years } = useStore().unitInsightsData
  const styles = useStyles()
  const { bed = '', bath = '' } = projectInsightsBedBath ?? {}
  const title = formatMessage(
    { id: 'unit_insights.project_detail.project_details.past_transactions.title' },
    {
      projectTitle: measures[chartType],
      bed: bed && `${bed} Bed`,
      bath: intentType === IntentType.Sale && bath ? `${bath} Bath ` : '',
      years
    }
  )
  return (
    <View style={styles.titleContainer}>
      <Text role="heading" typography="label/s" color="text/active/secondary" style={styles.titleText}>
        {title.replace(/\s+/g, ' ').replace(/[, ]+$/, '')}
      </Text>
    </View>
  )
})
