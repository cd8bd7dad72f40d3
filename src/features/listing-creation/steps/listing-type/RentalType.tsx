import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { useVimble } from '@vimble/packages/listing-creation'
import { useAtomValue, useSetAtom } from 'jotai'
import { listingTypeUIAtom } from '../../fields/listing-type/listingTypeUIAtom'
import { rentalTypeAtom } from '../../fields/listing-type/optionAtoms'
import { setRentalTypeActionAtom, validateRentalTypeResultAtom } from '../../fields/listing-type/typeAtoms'
import { ValidationFieldWrapper } from '../../fields/scroll-to-error/ValidationFieldWrapper'
import { useIsFieldEditable } from '../../fields/useIsFieldEditable'
import { useMember } from '../../fields/useMember'
import { useTexts } from '../../texts/useTexts'
import { FieldError } from '../frame/FieldError'
import { TileChoice } from './TileChoice'

function Tiles() {
  const t = useTexts()
  const { spacing } = useVimble()
  const hasError = useAtomValue(validateRentalTypeResultAtom)?.status === 'failure'
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.UnitDetailsRentalType,
    fieldKey: ListingEditPermissionsKey.RentalType
  })
  return (
    <ValidationFieldWrapper
      fieldName="rentalType"
      hasError={hasError}
      testID="test-rental-type-card"
      style={{ gap: spacing('x3'), marginTop: spacing('x6') }}
    >
      <TileChoice
        title={t('renting_out')}
        titleTestID="test-rental-type-card-label"
        testID="test-rental-type-single-tiles"
        options={useAtomValue(rentalTypeAtom)}
        value={useMember(listingTypeUIAtom, 'rentalTypeCode')}
        onChange={useSetAtom(setRentalTypeActionAtom)}
        isDisabled={() => !isEditable}
      />
      {hasError && (
        <FieldError testID="test-rental-type-card-error-message">
          {t('empty_error', { type: t('rental_type') })}
        </FieldError>
      )}
    </ValidationFieldWrapper>
  )
}

export const RentalType = () => (useMember(listingTypeUIAtom, 'isRentalTypeVisible') ? <Tiles /> : null)
