import { numericId } from '@core/network/numericId'
import { ResultLoader } from '@core/result-screens/ResultLoader'
import { useVimble } from '@vimble/packages/agent-profile'
import { useAtom, useAtomValue, useSetAtom } from 'jotai'
import { EditScreenWrapper } from '../../frame/EditScreenWrapper'
import { useSave } from '../../frame/useSave'
import { useAgentsNavigation } from '../../navigation/useAgentsNavigation'
import { SearchableMultiSelect } from '../../parts/selection/SearchableMultiSelect'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { SpecialisationList } from './SpecialisationList'
import {
  selectedSpecialisationIdsAtom,
  specialisationsAtom,
  specialisationsResultAtom,
  triggerFetchSpecialisationsAtom,
  updateSpecializationsAtoms
} from './specialisationsAtoms'

/** Screen for selecting the agent's specialities. */
export function EditSpecialisations() {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const specialisations = useAtomValue(specialisationsAtom)
  const load = useSetAtom(triggerFetchSpecialisationsAtom)
  const [selected, select] = useAtom(selectedSpecialisationIdsAtom)
  const navigation = useAgentsNavigation()
  const save = useSave(updateSpecializationsAtoms, {
    onSaved: () => {
      select(null)
      if (navigation.isFocused()) navigation.goBack()
    }
  })
  return (
    <EditScreenWrapper
      header={{ title: t('specialisation_details_specialities') }}
      isContentScrollable={false}
      footer={[
        {
          title: t('save'),
          testID: 'save-specialisations-button',
          onPress: () => save({ specializationIds: selected.map(numericId) })
        }
      ]}
      style={{ padding: 0 }}
    >
      <ResultLoader atom={specialisationsResultAtom} onRetry={load}>
        <SearchableMultiSelect.List contentContainerStyle={{ paddingTop: spacing('x2') }}>
          <SpecialisationList items={specialisations} selectedIds={selected} onSelectionChange={select} />
        </SearchableMultiSelect.List>
      </ResultLoader>
    </EditScreenWrapper>
  )
}
