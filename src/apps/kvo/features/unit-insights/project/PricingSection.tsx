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

/** Estimates and past prices of one unit type in the project. */
export const PricingSection = observer(() => {
  const { formatMessage } = useLocalize()
  const { container } = useCardStyles()
  const { Pricing } = useScrollToStore(ProjectDetailsSectionMapping).sectionRefs
  const { intentType } = useStore().unitInsightsData
  const { isUnitTypeReady } = useUnitTypes()
  // Mount the cards once a unit type is selected, and keep them when the agent selects another one.
  const [areCardsMounted, setCardsMounted] = useState(false)
  if (isUnitTypeReady && !areCardsMounted) setCardsMounted(true)
  return (
    <View ref={Pricing.Pricing} style={container}>
      <CardState pieces={['tsotProjectMetaData']}>
        <MultiSelectDropdown />
        <Text role="heading" typography="label/l">
          {formatMessage({ id: 'unit_insights.pricing.title' })}
        </Text>
        {areCardsMounted && (
          <>
            {/* Rents have no estimate, but the dropdown still leads to this section. */}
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
