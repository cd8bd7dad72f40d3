import { useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { formatPrice } from '../../../base/formats/formatPrice'
import { Module, Product } from '../../../kit/hooks/useFeedbackSubmission'
import { useStore } from '../../../stores/StoreProvider'
import { Card } from '../cards/Card'
import { CardBackgroundType } from '../cards/CardBackgroundType'
import { CardState } from '../cards/CardState'
import { NoDataFound } from '../cards/NoDataFound'
import { Summary } from '../cards/Summary'
import { useProjectDetails } from '../data/useProjectDetails'
import { EstimateHelp } from '../page/EstimateHelp'
import { PriceDisplay } from '../page/PriceDisplay'
import { FeedbackType } from '../summaries/Feedback'
import { useAiSummary } from '../summaries/useFetchAiSummary'
import { AiSummaryRequestType } from '../summaries/vocabulary'
import { ToggleButton } from '../transactions/ToggleButton'
import { psfText } from '../transactions/usePastTransactionTabularData'
import { ValuationDisplayMode, ValuationEstimateRequestType } from '../valuation/choices'
import { formatValuationPriceRange } from '../valuation/ranges'
import { useFetchValuationEstimate } from '../valuation/useFetchValuationEstimate'

/** Card with the estimated sale price of the unit. */
export const ValuationCard = observer(() => {
  const { unitAreaSqft: area, unitBedrooms: bedrooms, valuationEstimateData } = useStore().unitInsightsData
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const { projectId, projectName, postalCode, propertyTypeGroup } = useProjectDetails()
  const [mode, setMode] = useState<ValuationDisplayMode>(ValuationDisplayMode.Currency)
  const summary = useAiSummary(AiSummaryRequestType.UnitValuationEstimate)
  useFetchValuationEstimate(
    {
      requestType: ValuationEstimateRequestType.Unit,
      postcode: postalCode,
      projectName,
      propertyType: propertyTypeGroup?.toUpperCase(),
      projectId,
      bedrooms
    },
    area
  )
  const estimate = valuationEstimateData.unitValuationEstimates
  const isPsf = mode === ValuationDisplayMode.Psf
  const psf = formatMessage({ id: 'unit_insights.pricing.valuation_estimate.psf' })
  return (
    <Card
      header={{ title: formatMessage({ id: 'unit_insights.pricing.valuation_estimate.title' }) }}
      config={{
        background: CardBackgroundType.Surface,
        showBorder: true,
        showDivider: Boolean(estimate),
        showFeedback: Boolean(estimate),
        feedback: {
          type: FeedbackType.Link,
          linkText: formatMessage({ id: 'unit_insights.pricing.valuation_estimate.feedback_question' }),
          product: Product.UnitInsights,
          module: Module.UnitValuationEstimate
        }
      }}
    >
      <CardState pieces={['tsotData', 'unitValuationEstimates']}>
        {estimate ? (
          <View style={{ gap: spacing('x4') }}>
            <ToggleButton
              prefix={formatMessage({ id: 'unit_insights.pricing.valuation_estimate.price' })}
              suffix={psf}
              active={!isPsf}
              toggle={text => setMode(text === psf ? ValuationDisplayMode.Psf : ValuationDisplayMode.Currency)}
            />
            <PriceDisplay
              highlightMainPrice
              mainPrice={isPsf ? psfText(estimate.currentPsf) : formatPrice(estimate.currentPrice)}
              icon={<EstimateHelp />}
              prefix={formatMessage({ id: 'unit_insights.pricing.valuation_estimate.range' })}
              priceRange={formatValuationPriceRange(estimate, isPsf, area)}
              suffix={isPsf ? 'psf' : undefined}
            />
            <Summary
              betaBadge
              title={formatMessage({ id: 'unit_insights.pricing.valuation_estimate.summary_title' })}
              content={summary}
            />
          </View>
        ) : (
          <NoDataFound messageId="unit_insights.pricing.valuation_estimate.error_message" />
        )}
      </CardState>
    </Card>
  )
})
