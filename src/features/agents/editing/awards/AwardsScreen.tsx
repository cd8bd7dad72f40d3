import { ChevronLeftSmallFill } from '@vimble/icons/ChevronLeftSmallFill'
import { useAtomValue } from 'jotai'
import { agentAwardsAtom } from '../../career/awardsAtom'
import { EditScreenWrapper } from '../../frame/EditScreenWrapper'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { AwardsList } from './AwardsList'

export function AwardsScreen() {
  const t = useAgentsTranslation()
  const awards = useAtomValue(agentAwardsAtom) ?? []
  return (
    <EditScreenWrapper
      header={{ title: t('award_details_section_title'), titlePosition: 'left', icon: ChevronLeftSmallFill }}
    >
      <AwardsList awards={awards} withSeparator />
    </EditScreenWrapper>
  )
}
