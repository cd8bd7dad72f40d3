import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { useVimble } from '@vimble/packages/listing-creation'
import { useAtomValue, useSetAtom } from 'jotai'
import { listingTypeUIAtom } from '../../fields/listing-type/listingTypeUIAtom'
import { categoryTypeAtom } from '../../fields/listing-type/optionAtoms'
import { setCategoryTypeActionAtom, validateCategoryTypeResultAtom } from '../../fields/listing-type/typeAtoms'
import { ValidationFieldWrapper } from '../../fields/scroll-to-error/ValidationFieldWrapper'
import { useIsFieldEditable } from '../../fields/useIsFieldEditable'
import { useMember } from '../../fields/useMember'
import { useTexts } from '../../texts/useTexts'
import { FieldError } from '../frame/FieldError'
import { TileChoice } from './TileChoice'

export function CategoryType() {
  const t = useTexts()
  const { spacing } = useVimble()
  const permitted = useMember(listingTypeUIAtom, 'listingPermissionCategoryType')
  const hasError = useAtomValue(validateCategoryTypeResultAtom)?.status === 'failure'
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.ProjectCategoryTypeCode,
    fieldKey: ListingEditPermissionsKey.PropertyTypeGroup
  })
  return (
    <ValidationFieldWrapper
      fieldName="categoryType"
      hasError={hasError}
      testID="test-commercial-type-card"
      style={{ gap: spacing('x3') }}
    >
      <TileChoice
        title={t('this_listing_is')}
        titleTestID="test-commercial-type-card-label"
        testID="test-category-type-single-tiles"
        options={useAtomValue(categoryTypeAtom)}
        value={useMember(listingTypeUIAtom, 'categoryTypeCode')}
        onChange={useSetAtom(setCategoryTypeActionAtom)}
        isDisabled={code => !isEditable || !permitted.includes(code)}
        hasCaptions={useMember(listingTypeUIAtom, 'isCategoryTypeCaptionVisible')}
      />
      {hasError && (
        <FieldError testID="test-commercial-type-card-error-message">
          {t('empty_error', { type: t('category_type') })}
        </FieldError>
      )}
    </ValidationFieldWrapper>
  )
}
