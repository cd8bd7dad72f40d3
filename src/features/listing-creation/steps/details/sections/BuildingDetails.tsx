import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { atom, useSetAtom } from 'jotai'
import * as building from '../../../fields/unit-details/buildingAtoms'
import { detailsMember } from '../../../fields/unit-details/detailsUIAtom'
import { floorLoadingCategoriesAtom } from '../../../fields/unit-details/options'
import { MAX_CEILING_HEIGHT } from '../../../fields/unit-details/validateUseCases'
import { draftFieldFamily } from '../../../flow/draftAtoms'
import { useTexts } from '../../../texts/useTexts'
import { NumberField } from '../../frame/NumberField'
import { ChipsField } from '../controls/ChipsField'
import { Section } from '../controls/Section'
import { YesNoRadiosField } from '../controls/YesNoRadiosField'

function RampComponent() {
  const t = useTexts()
  return (
    <YesNoRadiosField
      id="test-ramp"
      labelTestID="test-ramp-radio-group-label"
      radioID="test-radio-item-ramp-"
      label="ramp"
      title={t('ramp_title')}
      fieldName={FieldName.UnitDetailsRamp}
      fieldKey={ListingEditPermissionsKey.Ramp}
      valueAtom={detailsMember('ramp')}
      setAtom={building.setRampActionAtom}
      check={{ scrollKey: 'ramp', validationResultAtom: building.validateRampResultAtom }}
    />
  )
}

const isHighCeilingAtom = draftFieldFamily('unitDetailsIsHighCeiling')

/**
 * Validation result of the yes/no question about a high ceiling. Undefined once the agent has answered, because the
 * same check then validates the ceiling height.
 */
const answerResultAtom = atom(get =>
  get(isHighCeilingAtom) === null ? get(building.validateHighCeilingResultAtom) : undefined
)
const heightResultAtom = atom(get =>
  get(isHighCeilingAtom) === null ? undefined : get(building.validateHighCeilingResultAtom)
)

function HighCeilingComponent() {
  const t = useTexts()
  return (
    <>
      <YesNoRadiosField
        id="test-high-ceiling"
        labelTestID="test-high-ceiling-radio-group-label"
        radioID="test-radio-item-high-ceiling-"
        label="high_ceiling"
        title={t('high_ceiling_title')}
        fieldName={FieldName.UnitDetailsIsHighCeiling}
        valueAtom={isHighCeilingAtom}
        setAtom={building.setHighCeilingActionAtom}
        check={{ scrollKey: 'highCeiling', validationResultAtom: answerResultAtom }}
      />
      <NumberField
        id="test-ceiling-height"
        label="ceiling_height"
        isOptional
        fieldName={FieldName.UnitDetailsCeilingHeight}
        valueAtom={draftFieldFamily('unitDetailsCeilingHeight')}
        onChange={useSetAtom(building.setCeilingHeightActionAtom)}
        maxDigits={5}
        hasFraction
        suffix={t('ceiling_height_unit')}
        check={{ scrollKey: 'ceilingHeight', validationResultAtom: heightResultAtom }}
        errorText={() => t('ceiling_height_error', { max: MAX_CEILING_HEIGHT })}
      />
    </>
  )
}

const FloorLoadingCategoryComponent = () => (
  <ChipsField
    id="test-floor-loading-category"
    label="floor_loading_category"
    fieldName={FieldName.UnitDetailsFloorLoadingCategory}
    valueAtom={draftFieldFamily('unitDetailsFloorLoadingCategory')}
    optionsAtom={floorLoadingCategoriesAtom}
    setAtom={building.setFloorLoadingCategoryActionAtom}
    check={{ scrollKey: 'floorLoadingCategory', validationResultAtom: building.validateFloorLoadingCategoryResultAtom }}
  />
)

function FloorLoadingCapacityComponent() {
  const t = useTexts()
  return (
    <NumberField
      id="test-floor-loading-capacity"
      label="floor_loading_capacity"
      isOptional
      fieldName={FieldName.UnitDetailsFloorLoadingCapacity}
      fieldKey={ListingEditPermissionsKey.FloorLoadingCapacity}
      valueAtom={detailsMember('floorLoadingCapacity')}
      onChange={useSetAtom(building.setFloorLoadingCapacityActionAtom)}
      maxDigits={2}
      suffix={t('floor_loading_capacity_unit')}
    />
  )
}

export const BuildingDetails = () => (
  <Section when={detailsMember('isBuildingDetailsVisible')} title="building_details">
    <RampComponent />
    <HighCeilingComponent />
    <FloorLoadingCategoryComponent />
    <FloorLoadingCapacityComponent />
  </Section>
)
