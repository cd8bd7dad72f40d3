/*
 * Stacks the overview of a project: a card with its preview and generated summary, a card with
 * expandable details, and the facilities. Texts and images come from `useProjectDetails`, and the
 * summary is requested separately and may arrive later or stay empty. The expanded state lives
 * here because the toggle button and the details beside it both need it. Each part sits in a view
 * with its own ref, through which the page's navigation can reach it.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Module, Product } from '../../../kit/hooks/useFeedbackSubmission'
import { useStore } from '../../../stores/StoreProvider'
import { Card } from '../cards/Card'
import { CardBackgroundType } from '../cards/CardBackgroundType'
import { Summary } from '../cards/Summary'
import { summaryCard } from '../cards/summaryCard'
import { useCardStyles } from '../cards/useCardStyles'
import { useProjectDetails } from '../data/useProjectDetails'
import { PropertyPreview } from '../page/PropertyPreview'
import { ProjectDetailsSectionMapping } from '../sections/mappings'
import { useScrollToStore } from '../sections/useScrollToStore'
import { useAiSummary } from '../summaries/useFetchAiSummary'
import { AiSummaryRequestType } from '../summaries/vocabulary'
import { ProjectDetailsSubSection } from './ProjectDetailsSubSection'
import { ProjectFacilitiesSubSection } from './ProjectFacilitiesSubSection'

/** Name, highlights, details and facilities of the project. */
export const ProjectOverviewSection = observer(() => {
  const { formatMessage } = useLocalize()
  const { container } = useCardStyles()
  // The address parts are joined below after dropping falsy ones, so a street without a postal
  // code is shown without a trailing comma.
  const { projectName, thumbnail, projectFallbackImage, address, facilities } = useProjectDetails()
  const refs = useScrollToStore(ProjectDetailsSectionMapping).sectionRefs.ProjectOverview
  const summary = useAiSummary(AiSummaryRequestType.ProjectTalkingPoints)
  // If the unit types couldn't be loaded, there won't be a summary, because its data depends on them.
  const hasFailed = useStore().unitInsightsData.stateOf('tsotProjectMetaData') === 'failed'
  // False both while the summary is undefined and when it is empty, so the card's configuration
  // depends on there being content.
  const hasSummary = Boolean(summary?.length)
  // Also picks the button's message id, which is put together from "less" or "more", so searching
  // for the full id won't find this use.
  const [isExpanded, setExpanded] = useState(false)
  // The facilities view stays mounted even when it is empty, so that its ref remains set. The
  // container's gap would still leave space for it, which the negative margin takes back: with a
  // gap of 16, the empty view adds 16 and the margin removes 16.
  return (
    <View ref={refs.ProjectOverview} style={container}>
      <Text role="heading" typography="label/l">
        {formatMessage({ id: 'project_insights.overview.title' })}
      </Text>
      <Card config={summaryCard(hasSummary, Product.ProjectInsights, Module.ProjectHighlights)}>
        <PropertyPreview name={projectName} thumbnail={thumbnail} fallbackImage={projectFallbackImage}>
          <Text typography="body/xs" color="text/active/secondary">
            {[address.street, address.pincode].filter(Boolean).join(', ')}
          </Text>
        </PropertyPreview>
        <Summary
          betaBadge
          title={formatMessage({ id: 'project_insights.overview.summary_title' })}
          content={hasFailed ? null : summary}
        />
      </Card>
      <View ref={refs.ProjectDetails}>
        <Card config={plain}>
          <ProjectDetailsSubSection isExpanded={isExpanded} />
          <Button
            {...injectViewId('project-details-toggle')}
            type="secondary"
            aria-expanded={isExpanded}
            onPress={() => setExpanded(!isExpanded)}
          >
            <Button.Text>
              {formatMessage({ id: `project_insights.overview.${isExpanded ? 'less' : 'more'}` })}
            </Button.Text>
          </Button>
        </Card>
      </View>
      <View ref={refs.ProjectFacilities} style={facilities.length === 0 && { marginBottom: -container.gap }}>
        <ProjectFacilitiesSubSection />
      </View>
    </View>
  )
})

/**
 * Kept outside the component, so the card gets the same object on every render.
 */
const plain = { background: CardBackgroundType.White, showBorder: true, showDivider: false, showFeedback: false }
