import { Text, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Module, Product } from '../../../kit/hooks/useFeedbackSubmission'
import { useStore } from '../../../stores/StoreProvider'
import { Card } from '../cards/Card'
import { CardBackgroundType } from '../cards/CardBackgroundType'
import { CardState } from '../cards/CardState'
import { NoDataFound } from '../cards/NoDataFound'
import { IntentType } from '../data/choices'
import { useProjectDetails } from '../data/useProjectDetails'
import { EstimateHelp } from '../page/EstimateHelp'
import { FeedbackType } from '../summaries/Feedback'
import { ValuationEstimateRequestType } from '../valuation/choices'
import { formatValuationEstimatesForUI } from '../valuation/ranges'
import { useFetchValuationEstimate } from '../valuation/useFetchValuationEstimate'
import { useUnitTypes } from './useUnitTypes'

/** Estimated sale prices for the selected unit type, by size. */
export const ValuationEstimateSubSection = observer(() => {
  const { intentType, projectInsightsBedBath, valuationEstimateData } = useStore().unitInsightsData
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const { projectId, projectName, postalCode, propertyTypeGroup } = useProjectDetails()
  const { isUnitTypeReady } = useUnitTypes()
  const isSale = intentType === IntentType.Sale
  useFetchValuationEstimate(
    isSale && isUnitTypeReady
      ? {
          requestType: ValuationEstimateRequestType.Project,
          postcode: postalCode,
          projectName,
          propertyType: propertyTypeGroup?.toUpperCase(),
          projectId,
          bedrooms: projectInsightsBedBath?.bed,
          bathrooms: projectInsightsBedBath?.bath
        }
      : null
  )
  if (!isSale) return null

  const lines = formatValuationEstimatesForUI(
    valuationEstimateData.projectValuationEstimates?.flatMap(({ areaSqft, minPsf, maxPsf }) =>
      areaSqft && minPsf && maxPsf ? [{ areaSqft, minPrice: minPsf * areaSqft, maxPrice: maxPsf * areaSqft }] : []
    )
  )
  const hasLines = lines.length > 0
  return (
    <Card
      config={{
        background: CardBackgroundType.Surface,
        showBorder: true,
        showDivider: hasLines,
        showFeedback: hasLines,
        feedback: {
          type: FeedbackType.Link,
          linkText: formatMessage({ id: 'unit_insights.pricing.valuation_estimate.feedback_question' }),
          product: Product.ProjectInsights,
          module: Module.ProjectValuationEstimate
        }
      }}
    >
      <View style={[styles.row, { gap: spacing('x2') }]}>
        <Text role="heading" typography="label/m">
          {formatMessage({ id: 'project_insights.pricing.valuation_estimate.title' })}
        </Text>
        {hasLines && <EstimateHelp />}
      </View>
      <CardState pieces={['projectValuationEstimates']}>
        {hasLines ? (
          <View style={{ gap: spacing('x2') }}>
            {lines.map(({ label, range }, index) => (
              <View key={String(index)} style={[styles.row, styles.line]}>
                <Text typography="caption/xs">{label}</Text>
                <Text typography="label/m">{range}</Text>
              </View>
            ))}
          </View>
        ) : (
          <NoDataFound messageId="unit_insights.pricing.valuation_estimate.error_message" />
        )}
      </CardState>
    </Card>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  line: { justifyContent: 'space-between' }
})
