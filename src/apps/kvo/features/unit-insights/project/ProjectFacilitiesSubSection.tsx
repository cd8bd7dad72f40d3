/*
 * Shows the project's facilities as wrapping chips under a heading, or nothing at all if there are
 * none.
 */
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { Chip } from '@vimble/packages/kelvaro/Chip'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useProjectDetails } from '../data/useProjectDetails'

export const ProjectFacilitiesSubSection = observer(() => {
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const { facilities } = useProjectDetails()
  // Has to stay below the hooks, which must run on every render. `ProjectOverviewSection` tests
  // the same condition to cancel the gap around this component, so change both together.
  if (facilities.length === 0) return null
  return (
    <View style={{ gap: spacing('x3') }}>
      <Text role="heading" typography="label/m">
        {formatMessage({ id: 'unit_insights.project_detail.project_detail_section.facilities' })}
      </Text>
      <View style={styles.chips}>
        {facilities.map(({ code, name }) => (
          <Chip key={code}>
            <Chip.Text>{name}</Chip.Text>
          </Chip>
        ))}
      </View>
    </View>
  )
})

/**
 * Applies between chips in a row and between wrapped rows.
 */
const styles = StyleSheet.create({ chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 } })
