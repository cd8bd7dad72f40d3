/*
 * Lists a project's details as icon rows under a heading, with the site plan below them when
 * expanded. The parent owns the expanded state and passes it in, so this component only decides
 * how much to show.
 */
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useProjectDetails } from '../data/useProjectDetails'
import { IconRow } from '../page/IconRow'
import { withoutEmptyInfo } from '../page/withoutEmptyInfo'
import { ImageViewer } from './ImageViewer'

/**
 * Number of entries taken from the start of the list while collapsed.
 */
const COLLAPSED = 3

/** Shows the first few details of a project or, if expanded, all details and the site plan. */
export const ProjectDetailsSubSection = observer(({ isExpanded }: { isExpanded: boolean }) => {
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const { projectInfo, sitePlanUrl } = useProjectDetails()
  const sitePlan = formatMessage({ id: 'unit_insights.project_detail.project_detail_section.site_plan' })
  // The list is cut before empty lines are removed, so the collapsed view shows at most three
  // rows. If one of the first three has no value, two remain and the fourth doesn't move up. The
  // labels also serve as keys below, so they have to be unique.
  const info = withoutEmptyInfo(isExpanded ? projectInfo : projectInfo.slice(0, COLLAPSED))
  return (
    <View style={{ gap: spacing('x5') }}>
      <Text role="heading" typography="label/m">
        {formatMessage({ id: 'unit_insights.project_detail.project_detail_section.title' })}
      </Text>
      <View style={{ gap: spacing('x3') }}>
        {info.map(({ icon, label }) => (
          <IconRow key={label} items={{ icon, primaryText: label }} />
        ))}
      </View>
      {isExpanded && sitePlanUrl !== '' && (
        <View style={{ alignItems: 'center' }}>
          <ImageViewer url={sitePlanUrl} title={sitePlan} alt={sitePlan} />
        </View>
      )}
    </View>
  )
})
