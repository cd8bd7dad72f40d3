import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { useVimble } from '@vimble/packages/listing-creation'
import { useAtomValue, useSetAtom } from 'jotai'
import { listingTypeUIAtom } from '../../fields/listing-type/listingTypeUIAtom'
import { rentalTypeAtom } from '../../fields/listing-type/optionAtoms'
import { setRentalTypeActionAtom, validateRentalTypeResultAtom } from '../../fields/listing-type/typeAtoms'
import { useAtomProperty } from '../../fields/useAtomProperty'
import { useIsFieldEditable } from '../../fields/useIsFieldEditable'
import { TileChoice } from './TileChoice'

function Tiles() {
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.UnitDetailsRentalType,
    fieldKey: ListingEditPermissionsKey.RentalType
  })
  return (
    <TileChoice
      id="test-rental-type-card"
      tilesTestID="test-rental-type-single-tiles"
      title="renting_out"
      answerName="rental_type"
      check={{ scrollKey: 'rentalType', validationResultAtom: validateRentalTypeResultAtom }}
      options={useAtomValue(rentalTypeAtom)}
      value={useAtomProperty(listingTypeUIAtom, 'rentalTypeCode')}
      onChange={useSetAtom(setRentalTypeActionAtom)}
      isDisabled={() => !isEditable}
      style={{ marginTop: useVimble().spacing('x6') }}
    />
  )
}

export const RentalType = () => (useAtomProperty(listingTypeUIAtom, 'isRentalTypeVisible') ? <Tiles /> : null)
