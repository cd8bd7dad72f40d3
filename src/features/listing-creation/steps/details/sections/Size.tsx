import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { atom, useAtomValue, useSetAtom } from 'jotai'
import { detailsMember } from '../../../fields/unit-details/detailsUIAtom'
import { hasFractionalSizes } from '../../../fields/unit-details/numberText'
import { floorSizeUnitAtom, landAreaUnitAtom } from '../../../fields/unit-details/options'
import * as sizes from '../../../fields/unit-details/sizeAtoms'
import { EmptyFloorSizeWidth, EmptyLandAreaWidth } from '../../../fields/unit-details/validateUseCases'
import { buildProfileAtom } from '../../../flow/accountAtoms'
import { draftFieldFamily } from '../../../flow/draftAtoms'
import { type TextKey, useTexts } from '../../../texts/useTexts'
import { NumberField } from '../../frame/NumberField'
import { Separator } from '../../frame/Separator'
import { DimensionsField } from '../controls/DimensionsField'
import { RadiosField } from '../controls/RadiosField'
import { Section } from '../controls/Section'
import { Shown } from '../controls/Shown'

const enterFloorSizeAtom = atom(null, (get, set, size: string) =>
  set(sizes.setFloorSizeActionAtom, { size, unit: get(floorSizeUnitAtom)?.code })
)

function FloorSizeComponent() {
  const t = useTexts()
  const unit = useAtomValue(floorSizeUnitAtom)
  const minimum = useAtomValue(detailsMember('floorSizeMinValue'))
  return (
    <NumberField
      id="test-floor-size"
      label="floor_size"
      fieldName={FieldName.UnitDetailsFloorSizeValue}
      fieldKey={ListingEditPermissionsKey.FloorSize}
      valueAtom={detailsMember('floorSize')}
      onChange={useSetAtom(enterFloorSizeAtom)}
      maxDigits={9}
      hasFraction={hasFractionalSizes(useAtomValue(buildProfileAtom))}
      suffix={unit?.description}
      check={{ scrollKey: 'floorSize', validationResultAtom: sizes.validateFloorSizeResultAtom }}
      errorText={({ message }) => t(message as TextKey, { type: t('floor_size'), size: minimum })}
    />
  )
}

const FloorSizeLengthComponent = () => (
  <DimensionsField
    id="test-floor-dimensions"
    label="floor_dimensions"
    fieldName={FieldName.UnitDetailsFloorWidthValue}
    fieldKey={ListingEditPermissionsKey.FloorSize}
    width={{ valueAtom: draftFieldFamily('unitDetailsFloorWidthValue'), setAtom: sizes.setFloorSizeWidthActionAtom }}
    length={{
      valueAtom: draftFieldFamily('unitDetailsFloorLengthValue'),
      setAtom: sizes.setFloorSizeLengthActionAtom
    }}
    check={{ scrollKey: 'floorDimensions', validationResultAtom: sizes.validateFloorSizeDimensionResultAtom }}
    WidthError={EmptyFloorSizeWidth}
  />
)

/** The unit in which the agent sees and enters the land area. Defaults to the market's first unit. */
const shownLandUnitAtom = atom(get => get(detailsMember('landAreaUnit')) ?? get(landAreaUnitAtom)?.[0]?.code ?? null)

const LandAreaUnitComponent = () => (
  <RadiosField
    id="test-land-area-unit"
    radioID="test-land-area-unit-option-"
    label="land_area_unit"
    fieldName={FieldName.UnitDetailsLandSizeUom}
    fieldKey={ListingEditPermissionsKey.LandAreaUnit}
    valueAtom={shownLandUnitAtom}
    options={useAtomValue(landAreaUnitAtom) ?? []}
    setAtom={sizes.setLandAreaUnitActionAtom}
  />
)

const enterLandAreaAtom = atom(null, (get, set, size: string) =>
  set(sizes.setLandAreaActionAtom, { size, unit: get(shownLandUnitAtom) })
)

function LandAreaComponent() {
  const unit = useAtomValue(shownLandUnitAtom)
  const units = useAtomValue(landAreaUnitAtom)
  const hasFractions = hasFractionalSizes(useAtomValue(buildProfileAtom))
  return (
    <NumberField
      id="test-land-area"
      label="land_area"
      fieldName={FieldName.UnitDetailsLandSizeUom}
      fieldKey={ListingEditPermissionsKey.LandAreaUnit}
      valueAtom={detailsMember('landArea')}
      onChange={useSetAtom(enterLandAreaAtom)}
      maxDigits={9}
      hasFraction={unit === 'acre' || hasFractions}
      suffix={units?.find(({ code }) => code === unit)?.description}
      check={{ scrollKey: 'landArea', validationResultAtom: sizes.validateLandAreaResultAtom }}
    />
  )
}

const LandAreaLengthComponent = () => (
  <DimensionsField
    id="test-land-dimensions"
    label="land_dimensions"
    fieldName={FieldName.UnitDetailsLandWidthValue}
    width={{ valueAtom: draftFieldFamily('unitDetailsLandWidthValue'), setAtom: sizes.setLandAreaWidthActionAtom }}
    length={{ valueAtom: draftFieldFamily('unitDetailsLandLengthValue'), setAtom: sizes.setLandAreaLengthActionAtom }}
    check={{ scrollKey: 'landDimensions', validationResultAtom: sizes.validateLandAreaDimensionResultAtom }}
    WidthError={EmptyLandAreaWidth}
  />
)

export const Size = () => (
  <Section
    when={detailsMember('isSizeVisible')}
    title="size"
    separator={
      <Shown when={detailsMember('isRoomVisible')}>
        <Separator />
      </Shown>
    }
  >
    <FloorSizeComponent />
    <FloorSizeLengthComponent />
    <LandAreaUnitComponent />
    <LandAreaComponent />
    <LandAreaLengthComponent />
  </Section>
)
