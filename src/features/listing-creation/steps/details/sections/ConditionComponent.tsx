import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { detailsMember } from '../../../fields/unit-details/detailsUIAtom'
import { setConditionActionAtom, validateConditionResultAtom } from '../../../fields/unit-details/fittingAtoms'
import { conditionAtom } from '../../../fields/unit-details/options'
import { ChipsField } from '../controls/ChipsField'

export const ConditionComponent = () => (
  <ChipsField
    id="test-condition"
    label="condition"
    isSection
    fieldName={FieldName.UnitDetailsCondition}
    fieldKey={ListingEditPermissionsKey.Condition}
    valueAtom={detailsMember('condition')}
    optionsAtom={conditionAtom}
    setAtom={setConditionActionAtom}
    check={{ scrollKey: 'condition', validationResultAtom: validateConditionResultAtom }}
  />
)
