import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { useVimble } from '@vimble/packages/listing-creation'
import { useAtomValue, useSetAtom } from 'jotai'
import { listingTypeUIAtom } from '../../fields/listing-type/listingTypeUIAtom'
import { listingTypeAtom } from '../../fields/listing-type/optionAtoms'
import { setListingTypeActionAtom, validateListingTypeResultAtom } from '../../fields/listing-type/typeAtoms'
import { useAtomProperty } from '../../fields/useAtomProperty'
import { useIsFieldEditable } from '../../fields/useIsFieldEditable'
import { TileChoice } from './TileChoice'

export function ListingTypeGroup() {
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.ListingTypeCode,
    fieldKey: ListingEditPermissionsKey.ListingType
  })
  return (
    <TileChoice
      id="test-listing-type-card"
      tilesTestID="test-listing-type-single-tiles"
      title="what_to_do"
      answerName="listing_type"
      check={{ scrollKey: 'listingType', validationResultAtom: validateListingTypeResultAtom }}
      options={useAtomValue(listingTypeAtom)}
      value={useAtomProperty(listingTypeUIAtom, 'listingTypeCode')}
      onChange={useSetAtom(setListingTypeActionAtom)}
      isDisabled={() => !isEditable}
      style={{ marginTop: useVimble().spacing('x6') }}
    />
  )
}
