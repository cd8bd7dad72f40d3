import { useAtom } from 'jotai'
import { EditScreenWrapper } from '../frame/EditScreenWrapper'
import { useSave } from '../frame/useSave'
import { Screen } from '../navigation/Screen'
import { useScreenParams } from '../navigation/useAgentsNavigation'
import { CheckBoxListItemWrapper } from '../parts/selection/CheckBoxListItemWrapper'
import { SearchableMultiSelect } from '../parts/selection/SearchableMultiSelect'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { LevelCode } from './LevelCode'
import { locationListConfig } from './locationListConfig'
import { selectedOperateIdsAtomFamily, updateHdbEstatesAtoms, updateRegionsAtoms } from './operatesInAtoms'

const options = {
  [LevelCode.Regions]: toOptions(LevelCode.Regions),
  [LevelCode.HdbEstates]: toOptions(LevelCode.HdbEstates)
}

function toOptions(level: LevelCode) {
  return locationListConfig[level].map(({ id, name }) => ({ id, value: id, name }))
}

/** Screen for selecting the regions or estates where the agent works. */
export function EditOperatesIn() {
  const t = useAgentsTranslation()
  const { levelCode } = useScreenParams(Screen.EditOperatesIn)
  const [selected, select] = useAtom(selectedOperateIdsAtomFamily(levelCode))
  const saveRegions = useSave(updateRegionsAtoms)
  const saveHdbEstates = useSave(updateHdbEstatesAtoms)
  const save = () =>
    levelCode === LevelCode.Regions
      ? saveRegions({ regionCodes: [...selected] })
      : saveHdbEstates({ hdbEstatesCodes: [...selected] })
  return (
    <EditScreenWrapper
      header={{ title: t(levelCode === LevelCode.Regions ? 'regions_operated' : 'hdb_estates') }}
      isContentScrollable={false}
      footer={[{ title: t('save'), testID: 'save-operates-in-button', onPress: save }]}
      style={{ padding: 0 }}
    >
      <SearchableMultiSelect>
        <SearchableMultiSelect.List>
          <CheckBoxListItemWrapper
            items={options[levelCode]}
            checkboxConfig={{ defaultValues: selected, onChange: select }}
          />
        </SearchableMultiSelect.List>
      </SearchableMultiSelect>
    </EditScreenWrapper>
  )
}
