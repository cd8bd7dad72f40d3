import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation } from '@react-navigation/native'
import { Text } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { View } from 'react-native'
import { ActionLabel, SegmentActions } from '../../../base/analytics/listingEvents'
import { InsightType } from '../../../base/constants/insightType'
import { UNIT_INSIGHTS_SIMILAR_TRANSACTIONS } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useSegment } from '../../../base/contexts/useSegment'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { Module, Product } from '../../../kit/hooks/useFeedbackSubmission'
import { useStore } from '../../../stores/StoreProvider'
import { Card } from '../cards/Card'
import { CardState } from '../cards/CardState'
import { NoDataFound } from '../cards/NoDataFound'
import { Summary } from '../cards/Summary'
import { summaryCard } from '../cards/summaryCard'
import { useCardStyles } from '../cards/useCardStyles'
import { useProjectDetails } from '../data/useProjectDetails'
import { useUnitDetails } from '../data/useUnitDetails'
import { ProjectDetailsSectionMapping, UnitDetailsSectionMapping } from '../sections/mappings'
import { refsOf } from '../sections/ScrollStore'
import { useAiSummaryFeatureFlags } from '../summaries/useAiSummaryFeatureFlags'
import { useAiSummary } from '../summaries/useFetchAiSummary'
import { AiSummaryRequestType } from '../summaries/vocabulary'
import { getSegmentConfig } from './getSegmentConfig'
import { OnTheMarket } from './OnTheMarket'
import { useSimilarProjects } from './useSimilarProjects'

/** Last section of the project and unit pages: transactions of similar homes and, for a unit, similar listings. */
export const SimilarUnits = observer(() => {
  const { insightType, similarProjectNames } = useStore().unitInsightsData
  const { formatMessage } = useLocalize()
  const { sendEvent } = useSegment()
  const navigation = useNavigation<ScreenNavigation>()
  const { projectId } = useProjectDetails()
  const { isInvalidUnit, unitAddress, block, floor, stack } = useUnitDetails()
  const { fetchSimilarProjects } = useSimilarProjects()
  useEffect(() => void fetchSimilarProjects(), [fetchSimilarProjects])

  const isProject = insightType === InsightType.Project
  const type = isProject ? AiSummaryRequestType.ProjectRecentlyTransacted : AiSummaryRequestType.UnitRecentlyTransacted
  const isEnabled = useAiSummaryFeatureFlags().isEnabled(type)
  const summary = useAiSummary(type)
  const hasProjects = similarProjectNames.length > 0
  const showsFeedback = hasProjects && isEnabled
  const { container } = useCardStyles()
  const project = refsOf(ProjectDetailsSectionMapping).SimilarUnits
  const unit = refsOf(UnitDetailsSectionMapping).SimilarUnits

  const handleViewAllSimilar = () => {
    const { category, event } = getSegmentConfig(insightType)
    sendEvent(category, event, {
      label: ActionLabel.ViewAllSimilarUnitsButtonClick,
      action: SegmentActions.ViewAllSimilarUnitsButtonClick,
      projectId,
      address: isProject ? {} : { block, floor, stack, unitAddress }
    })
    navigation.navigate(UNIT_INSIGHTS_SIMILAR_TRANSACTIONS)
  }

  return (
    <View ref={(isProject ? project : unit).SimilarUnits} {...injectViewId('similar-units-section')} style={container}>
      <View>
        <Text role="heading" typography="label/l">
          {formatMessage({ id: 'unit_insights.similar_units.title' })}
        </Text>
        <Text typography="caption/xs">{formatMessage({ id: 'unit_insights.similar_units.description' })}</Text>
      </View>
      <View ref={(isProject ? project : unit).RecentlyTransacted}>
        <Card
          header={{ title: formatMessage({ id: 'unit_insights.similar_units.recently_transacted.title' }) }}
          config={
            isProject
              ? summaryCard(showsFeedback, Product.ProjectInsights, Module.ProjectSimilarTransactions)
              : summaryCard(showsFeedback, Product.UnitInsights, Module.UnitSimilarTransactions)
          }
        >
          <CardState pieces={[isProject ? 'tsotProjectMetaData' : 'tsotData', 'currentProject', 'similarProjects']}>
            {isInvalidUnit && !hasProjects ? (
              <NoDataFound messageId="unit_insights.pricing.past_transactions.error_message" />
            ) : (
              <>
                <Summary
                  betaBadge
                  title={formatMessage({ id: 'unit_insights.similar_units.recently_transacted.summary_title' })}
                  content={summary}
                />
                <Button
                  {...injectViewId('similar-units-view-all-button')}
                  type="secondary"
                  onPress={handleViewAllSimilar}
                >
                  <Button.Text>
                    {formatMessage({ id: 'unit_insights.similar_units.recently_transacted.view_all_button' })}
                  </Button.Text>
                </Button>
              </>
            )}
          </CardState>
        </Card>
      </View>
      {!isProject && (
        <View ref={unit.OnTheMarket}>
          <OnTheMarket />
        </View>
      )}
    </View>
  )
})
