import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { atom, useAtomValue, useSetAtom } from 'jotai'
import { detailsMember } from '../../../fields/unit-details/detailsUIAtom'
import { hasFractionalSizes } from '../../../fields/unit-details/numberText'
import {
  bathroomAtom,
  bedroomAtom,
  floorSizeUnitAtom,
  hdbTypeAtom,
  roomTypeAtom
} from '../../../fields/unit-details/options'
import * as rooms from '../../../fields/unit-details/roomAtoms'
import { buildProfileAtom } from '../../../flow/accountAtoms'
import { draftFieldFamily } from '../../../flow/draftAtoms'
import { NumberField } from '../../frame/NumberField'
import { ChipsField } from '../controls/ChipsField'
import { CounterField } from '../controls/CounterField'
import { Section } from '../controls/Section'

/** Number of bedrooms, with -1 for a studio. Null if there is no answer, which the draft may store as 0. */
const bedroomCountAtom = atom(get => get(detailsMember('bedroom')) || null)

const BedroomComponent = () => (
  <CounterField
    id="test-bedrooms"
    label="bedrooms"
    answerName="number_of_bedrooms"
    fieldName={FieldName.UnitDetailsBedrooms}
    fieldKey={ListingEditPermissionsKey.Bedrooms}
    valueAtom={bedroomCountAtom}
    namesAtom={bedroomAtom}
    setAtom={rooms.setBedroomActionAtom}
    min={-1}
    max={10}
    check={{ scrollKey: 'bedroom', validationResultAtom: rooms.validateBedroomResultAtom }}
  />
)

const RoomTypeComponent = () => (
  <ChipsField
    id="test-room-type"
    label="room_type"
    fieldName={FieldName.UnitDetailsRoomType}
    valueAtom={draftFieldFamily('unitDetailsRoomType')}
    optionsAtom={roomTypeAtom}
    setAtom={rooms.setRoomTypeActionAtom}
    check={{ scrollKey: 'roomType', validationResultAtom: rooms.validateRoomTypeResultAtom }}
  />
)

/** Input for the size of a room, in the unit that the market uses for floor sizes. */
function RoomSizeComponent() {
  const unit = useAtomValue(floorSizeUnitAtom)
  return (
    <NumberField
      id="test-room-size"
      label="room_size"
      fieldName={FieldName.UnitDetailsRoomSizeValue}
      fieldKey={ListingEditPermissionsKey.RoomSize}
      valueAtom={detailsMember('roomSize')}
      onChange={useSetAtom(rooms.setRoomSizeActionAtom)}
      maxDigits={9}
      hasFraction={hasFractionalSizes(useAtomValue(buildProfileAtom))}
      suffix={unit?.description}
      check={{ scrollKey: 'roomSize', validationResultAtom: rooms.validateRoomSizeResultAtom }}
    />
  )
}

const BathroomComponent = () => (
  <CounterField
    id="test-bathrooms"
    label="bathrooms"
    answerName="number_of_bathrooms"
    fieldName={FieldName.UnitDetailsBathrooms}
    fieldKey={ListingEditPermissionsKey.Bathrooms}
    valueAtom={detailsMember('bathroom')}
    namesAtom={bathroomAtom}
    setAtom={rooms.setBathroomActionAtom}
    min={0}
    max={10}
    check={{ scrollKey: 'bathroom', validationResultAtom: rooms.validateBathroomResultAtom }}
  />
)

const ExtraroomComponent = () => (
  <CounterField
    id="test-extrarooms"
    label="extrarooms"
    isOptional
    fieldName={FieldName.UnitDetailsExtrarooms}
    fieldKey={ListingEditPermissionsKey.StoreRooms}
    valueAtom={detailsMember('extraroom')}
    namesAtom={bathroomAtom}
    setAtom={rooms.setExtraroomActionAtom}
    min={0}
    max={10}
  />
)

const HdbTypeComponent = () => (
  <ChipsField
    id="test-hdb-type"
    label="hdb_type"
    fieldName={FieldName.UnitDetailsHdbTypeCode}
    valueAtom={draftFieldFamily('unitDetailsHdbTypeCode')}
    optionsAtom={hdbTypeAtom}
    setAtom={rooms.setHdbTypeActionAtom}
    check={{ scrollKey: 'hdbType', validationResultAtom: rooms.validateHdbTypeResultAtom }}
  />
)

export const Rooms = () => (
  <Section when={detailsMember('isRoomVisible')} title="rooms" separator={null}>
    <BedroomComponent />
    <RoomTypeComponent />
    <RoomSizeComponent />
    <BathroomComponent />
    <ExtraroomComponent />
    <HdbTypeComponent />
  </Section>
)
