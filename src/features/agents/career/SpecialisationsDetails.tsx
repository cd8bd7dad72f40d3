import { useAtomValue } from 'jotai'
import { Screen } from '../navigation/Screen'
import { specialisationDetailsAtom } from '../state/profileAtoms'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { StrengthsSection } from './StrengthsSection'

export function SpecialisationsDetails() {
  const t = useAgentsTranslation()
  const { services } = useAtomValue(specialisationDetailsAtom)
  return (
    <StrengthsSection
      testID="specialisations-details"
      title={t('specialisation_details_specialities')}
      strengths={services?.map(({ description, code }) => ({ label: description, code }))}
      editEvent="click_update_specialise_in"
      editScreen={Screen.EditSpecialisationsDetails}
    />
  )
}
