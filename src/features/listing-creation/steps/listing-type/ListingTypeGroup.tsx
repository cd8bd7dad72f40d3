import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { useVimble } from '@vimble/packages/listing-creation'
import { useAtomValue, useSetAtom } from 'jotai'
import { listingTypeUIAtom } from '../../fields/listing-type/listingTypeUIAtom'
import { listingTypeAtom } from '../../fields/listing-type/optionAtoms'
import { setListingTypeActionAtom, validateListingTypeResultAtom } from '../../fields/listing-type/typeAtoms'
import { ValidationFieldWrapper } from '../../fields/scroll-to-error/ValidationFieldWrapper'
import { useIsFieldEditable } from '../../fields/useIsFieldEditable'
import { useMember } from '../../fields/useMember'
import { useTexts } from '../../texts/useTexts'
import { FieldError } from '../frame/FieldError'
import { TileChoice } from './TileChoice'

export function ListingTypeGroup() {
  const t = useTexts()
  const { spacing } = useVimble()
  const hasError = useAtomValue(validateListingTypeResultAtom)?.status === 'failure'
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.ListingTypeCode,
    fieldKey: ListingEditPermissionsKey.ListingType
  })
  return (
    <ValidationFieldWrapper
      fieldName="listingType"
      hasError={hasError}
      testID="test-listing-type-card"
      style={{ gap: spacing('x3'), marginTop: spacing('x6') }}
    >
      <TileChoice
        title={t('what_to_do')}
        titleTestID="test-listing-type-card-label"
        testID="test-listing-type-single-tiles"
        options={useAtomValue(listingTypeAtom)}
        value={useMember(listingTypeUIAtom, 'listingTypeCode')}
        onChange={useSetAtom(setListingTypeActionAtom)}
        isDisabled={() => !isEditable}
      />
      {hasError && (
        <FieldError testID="test-listing-type-card-error-message">
          {t('empty_error', { type: t('listing_type') })}
        </FieldError>
      )}
    </ValidationFieldWrapper>
  )
}
