import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { useAtomValue, useSetAtom } from 'jotai'
import { listingTypeUIAtom } from '../../fields/listing-type/listingTypeUIAtom'
import { categoryTypeAtom } from '../../fields/listing-type/optionAtoms'
import { setCategoryTypeActionAtom, validateCategoryTypeResultAtom } from '../../fields/listing-type/typeAtoms'
import { useAtomProperty } from '../../fields/useAtomProperty'
import { useIsFieldEditable } from '../../fields/useIsFieldEditable'
import { TileChoice } from './TileChoice'

export function CategoryType() {
  const permitted = useAtomProperty(listingTypeUIAtom, 'listingPermissionCategoryType')
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.ProjectCategoryTypeCode,
    fieldKey: ListingEditPermissionsKey.PropertyTypeGroup
  })
  return (
    <TileChoice
      id="test-commercial-type-card"
      tilesTestID="test-category-type-single-tiles"
      title="this_listing_is"
      answerName="category_type"
      check={{ scrollKey: 'categoryType', validationResultAtom: validateCategoryTypeResultAtom }}
      options={useAtomValue(categoryTypeAtom)}
      value={useAtomProperty(listingTypeUIAtom, 'categoryTypeCode')}
      onChange={useSetAtom(setCategoryTypeActionAtom)}
      isDisabled={code => !isEditable || !permitted.includes(code)}
      hasCaptions={useAtomProperty(listingTypeUIAtom, 'isCategoryTypeCaptionVisible')}
    />
  )
}
