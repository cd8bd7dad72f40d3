import { Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useStore } from '../../../stores/StoreProvider'
import { CardState } from '../cards/CardState'
import { useCardStyles } from '../cards/useCardStyles'
import { IntentType } from '../data/choices'
import { ProjectDetailsSectionMapping } from '../sections/mappings'
import { useScrollToStore } from '../sections/useScrollToStore'
import { MultiSelectDropdown } from './MultiSelectDropdown'
import { PastTransactionsSubSection } from './PastTransactionsSubSection'
import { useUnitTypes } from './useUnitTypes'
import { ValuationEstimateSubSection } from './ValuationEstimateSubSection'

/** What homes of one type in the project cost, and what they should. */
export const PricingSection = observer(() => {
  const { formatMessage } = useLocalize()
  const { container } = useCardStyles()
  const { Pricing } = useScrollToStore(ProjectDetailsSectionMapping).sectionRefs
  const { intentType } = useStore().unitInsightsData
  const { isSettled } = useUnitTypes()
  // The cards ask for their figures once it is known of which homes, and stay when the agent chooses others.
  const [isBegun, setBegun] = useState(false)
  if (isSettled && !isBegun) setBegun(true)
  return (
    <View ref={Pricing.Pricing} style={container}>
      <CardState pieces={['tsotProjectMetaData']}>
        <MultiSelectDropdown />
        <Text role="heading" typography="label/l">
          {formatMessage({ id: 'unit_insights.pricing.title' })}
        </Text>
        {isBegun && (
          <>
            {/* Rents are not estimated, but the section's place can be gone to. */}
            <View ref={Pricing.Valuation} style={intentType !== IntentType.Sale && { marginBottom: -container.gap }}>
              <ValuationEstimateSubSection />
            </View>
            <View ref={Pricing.PastTransactions}>
              <PastTransactionsSubSection />
            </View>
          </>
        )}
      </CardState>
    </View>
  )
})
