import { Text, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useStore } from '../../../stores/StoreProvider'
import { IntentType } from '../data/choices'
import { useProjectDetails } from '../data/useProjectDetails'
import { ToggleButton } from './ToggleButton'

interface TitleProps {
  localIntentType?: IntentType
  setLocalIntentType: (intent: IntentType) => void
}

/** Shows the district, with a toggle for its sales and rentals. */
export const Title = observer(({ localIntentType, setLocalIntentType }: TitleProps) => {
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const { intentType } = useStore().unitInsightsData
  const label = useProjectDetails().projectInfo[3]?.label ?? ''
  const [isFirst, setFirst] = useState(intentType === IntentType.Sale)
  useEffect(() => setFirst(intentType === IntentType.Sale), [intentType])

  return (
    <View style={[styles.row, { paddingTop: spacing('x4') }]}>
      <Text typography="label/xs" style={styles.district}>
        {formatMessage(
          { id: 'unit_insights.projectDetails.similarTransactions.transaction_district' },
          { district: label.replace(/^(\w+) (.+)$/, '$1 ($2)') }
        )}
      </Text>
      <ToggleButton
        prefix={formatMessage({ id: 'common.sale' })}
        suffix={formatMessage({ id: 'common.rent' })}
        active={isFirst}
        toggle={() => {
          setFirst(!isFirst)
          setLocalIntentType(localIntentType === IntentType.Sale ? IntentType.Rent : IntentType.Sale)
        }}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  district: { width: '70%', flexShrink: 1 }
})
