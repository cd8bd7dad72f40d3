import { useAtomValue } from 'jotai'
import { Screen } from '../navigation/Screen'
import { skillsDetailsAtom } from '../state/profileAtoms'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { StrengthsSection } from './StrengthsSection'

export function SkillsDetails() {
  const t = useAgentsTranslation()
  const { agentSkills } = useAtomValue(skillsDetailsAtom)
  return (
    <StrengthsSection
      testID="skills-details"
      title={t('skills_details_section_title')}
      strengths={agentSkills?.map(({ name, code }) => ({ label: name, code }))}
      buttonSize="small"
      editEvent="update_skills_click"
      editScreen={Screen.EditSkills}
    />
  )
}
