import { FieldName } from '@core/database/FieldName'
import { useVimble } from '@vimble/packages/listing-creation'
import { atom } from 'jotai'
import { View } from 'react-native'
import { codesOf } from '../../../fields/unit-details/codeLists'
import {
  setUnitFeaturesActionAtom,
  setVisibleFeatureOptionsActionAtom
} from '../../../fields/unit-details/fittingAtoms'
import { unitFeaturesAtom, visibleFeatureOptionsAtom } from '../../../fields/unit-details/visibleOptions'
import { draftFieldFamily } from '../../../flow/draftAtoms'
import { fieldVisibiltyFamily } from '../../../flow/visibilityAtoms'
import { useTexts } from '../../../texts/useTexts'
import { FieldLabel } from '../../frame/FieldLabel'
import { Separator } from '../../frame/Separator'
import { Shown } from '../controls/Shown'
import { DetailOptions } from '../picker/DetailOptions'

const selectedAtom = atom(get => codesOf(get(draftFieldFamily('unitDetailsFeatures'))))

export function UnitFeaturesComponent() {
  const t = useTexts()
  const gap = useVimble().spacing('x3')
  return (
    <Shown when={fieldVisibiltyFamily(FieldName.UnitDetailsFeatures)}>
      <View style={{ gap }}>
        <Separator />
        <FieldLabel isHeading isOptional testID="test-unit-features-label" optionalTestID="test-unit-features-optional">
          {t('unit_features')}
        </FieldLabel>
        <DetailOptions
          id="unit-features"
          title="unit_features"
          fieldName={FieldName.UnitDetailsFeatures}
          groupsAtom={unitFeaturesAtom}
          visibleAtom={visibleFeatureOptionsAtom}
          selectedAtom={selectedAtom}
          setSelectionAtom={setUnitFeaturesActionAtom}
          addVisibleAtom={setVisibleFeatureOptionsActionAtom}
        />
      </View>
    </Shown>
  )
}
