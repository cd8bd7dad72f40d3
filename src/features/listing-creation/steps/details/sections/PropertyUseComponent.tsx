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
import { Shown } from '../controls/Shown'
import { TickChips } from '../controls/TickChips'

const chosenAtom = atom(get => codesOf(get(draftFieldFamily('unitDetailsPropertyUse'))))
const check = { scrollKey: 'propertyUse', verdictAtom: validatePropertyUseResultAtom }

function Uses() {
  const t = useTexts()
  const name = t('property_use')
  return (
    <FieldBox check={check} errorText={t('empty_error', { type: name })} errorTestID="test-property-use-error-message">
      <Separator />
      <FieldLabel isHeading testID="test-property-use-label">
        {name}
      </FieldLabel>
      <TickChips
        id="test-property-use"
        name={name}
        options={useAtomValue(propertyUsesAtom)}
        chosen={useAtomValue(chosenAtom)}
        disabled={!useIsFieldEditable({ fieldName: FieldName.UnitDetailsPropertyUse })}
        onTick={useSetAtom(setPropertyUseActionAtom)}
      />
    </FieldBox>
  )
}

export const PropertyUseComponent = () => (
  <Shown when={fieldVisibiltyFamily(FieldName.UnitDetailsPropertyUse)}>
    <Uses />
  </Shown>
)
