import { injectViewId } from '@platform/react/injectViewId'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { View } from 'react-native'
import { VL_AUTOMATION_IDS } from '../config'
import { UnorderedList } from './UnorderedList'

interface CriteriaListProps {
  moderatorComments?: readonly string[]
  missingCriteriaList?: readonly string[]
  reviseCriteriaLabel?: string
}

/** Criteria that an application didn't meet, and the moderators' comments. */
export function CriteriaList({ moderatorComments, missingCriteriaList, reviseCriteriaLabel }: CriteriaListProps) {
  const { spacing } = useVimble()
  return (
    <View {...injectViewId(VL_AUTOMATION_IDS.MISSING_CRITERIA)} style={{ gap: spacing('x2') }}>
      {reviseCriteriaLabel ? <Text typography="label/s">{reviseCriteriaLabel}</Text> : null}
      <UnorderedList items={missingCriteriaList} />
      <UnorderedList items={moderatorComments} />
    </View>
  )
}
