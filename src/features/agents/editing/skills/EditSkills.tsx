import { numericId } from '@core/network/numericId'
import { ResultLoader } from '@core/result-screens/ResultLoader'
import { useAtom, useAtomValue, useSetAtom } from 'jotai'
import { maxSkills } from '../../data/maxSkills'
import { EditScreenWrapper } from '../../frame/EditScreenWrapper'
import { useSave } from '../../frame/useSave'
import { useToast } from '../../frame/useToast'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { SkillsList } from './SkillsList'
import {
  selectedSkillsIdsAtom,
  skillsAtom,
  skillsResultAtom,
  triggerFetchSkillsAtom,
  updateSkillsAtoms
} from './skillsAtoms'

/** Screen for selecting the few skills that buyers see. */
export function EditSkills() {
  const t = useAgentsTranslation()
  const { showError, dismissAll } = useToast()
  const skills = useAtomValue(skillsAtom)
  const load = useSetAtom(triggerFetchSkillsAtom)
  const [selected, select] = useAtom(selectedSkillsIdsAtom)
  const send = useSave(updateSkillsAtoms)

  const save = () => {
    // Leave out skills that are no longer offered, because the agent can't untick them.
    const skillIds = selected.filter(each => skills.length === 0 || skills.some(({ id }) => id === each))
    if (skillIds.length <= maxSkills) return send({ skillIds })
    dismissAll()
    showError({ title: t('limitTitle'), message: t('limitDescription', { max: maxSkills }) })
  }
  return (
    <EditScreenWrapper
      header={{ title: t('skills_details_section_title') }}
      isContentScrollable={false}
      footer={[{ title: t('save'), testID: 'save-skills-button', onPress: save }]}
      style={{ padding: 0 }}
    >
      <ResultLoader atom={skillsResultAtom} onRetry={load}>
        <SkillsList
          skills={skills}
          selectedIds={selected.map(String)}
          maxItems={maxSkills}
          onSelectionChange={ids => select(ids.map(numericId))}
        />
      </ResultLoader>
    </EditScreenWrapper>
  )
}
