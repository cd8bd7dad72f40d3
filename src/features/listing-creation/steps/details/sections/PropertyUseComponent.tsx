import { FieldName } from '@core/database/FieldName'
import { atom, useAtomValue, useSetAtom } from 'jotai'
import { setPropertyUseActionAtom, validatePropertyUseResultAtom } from '../../../fields/unit-details/buildingAtoms'
import { codesOf } from '../../../fields/unit-details/codeLists'
import { propertyUsesAtom } from '../../../fields/unit-details/options'
import { useIsFieldEditable } from '../../../fields/useIsFieldEditable'
import { draftFieldFamily } from '../../../flow/draftAtoms'
import { fieldVisibiltyFamily } from '../../../flow/visibilityAtoms'
import { useTexts } from '../../../texts/useTexts'
import { FieldBox } from '../../frame/FieldBox'
import { FieldLabel } from '../../frame/FieldLabel'
import { Separator } from '../../frame/Separator'
import { MultiSelectChips } from '../controls/MultiSelectChips'
import { Shown } from '../controls/Shown'

const selectedAtom = atom(get => codesOf(get(draftFieldFamily('unitDetailsPropertyUse'))))
const check = { scrollKey: 'propertyUse', validationResultAtom: validatePropertyUseResultAtom }

function Uses() {
  const t = useTexts()
  const name = t('property_use')
  return (
    <FieldBox check={check} errorText={t('empty_error', { type: name })} errorTestID="test-property-use-error-message">
      <Separator />
      <FieldLabel isHeading testID="test-property-use-label">
        {name}
      </FieldLabel>
      <MultiSelectChips
        id="test-property-use"
        name={name}
        options={useAtomValue(propertyUsesAtom)}
        selected={useAtomValue(selectedAtom)}
        disabled={!useIsFieldEditable({ fieldName: FieldName.UnitDetailsPropertyUse })}
        onToggle={useSetAtom(setPropertyUseActionAtom)}
      />
    </FieldBox>
  )
}

export const PropertyUseComponent = () => (
  <Shown when={fieldVisibiltyFamily(FieldName.UnitDetailsPropertyUse)}>
    <Uses />
  </Shown>
)
