import { useEffect } from 'react'
import { localize } from '../../../../base/formats/localize'
import { translate } from '../../../../base/texts/translate'
import { TextField } from '../../../../kit/form/TextField'
import { useListingsCreation } from '../../../../stores/listing-creation/useListingsCreation'
import type { EditedListing } from '../../listing/EditedListing'
import { usePreListingValidator } from '../../listing/usePreListingValidator'
import { MAX_FREETEXT_TOWNSHIP_INPUT_LENGTH } from '../rules/fields'

interface TownshipFreeTextInputProps {
  listing?: EditedListing
  errorMessage?: string
  onBlur: () => void
}

/** Text field for a township that isn't in the list. */
export function TownshipFreeTextInput({ listing, errorMessage, onBlur }: TownshipFreeTextInputProps) {
  const { freeTextTownship, setFreeTextTownship, setValidatorErrMsg, isEditMode, location } = useListingsCreation()
  const { preListingValidator } = usePreListingValidator(listing?.id)
  const permissions = listing?.requestorListingPermission
  const mayEdit = permissions?.canEditLocationLevel3Id || permissions?.canEditLocationLevel3Text

  // Clear the error message for an earlier township.
  useEffect(() => setValidatorErrMsg(current => ({ ...current, freeTextTownship: null })), [setValidatorErrMsg])

  const change = (text: string) => {
    setFreeTextTownship(text)
    preListingValidator({
      inputType: 'locationLevel3',
      input: { location: { level3: { text: { en_GB: text } } } }
    })
  }
  return (
    <TextField
      label={translate('township_name')}
      mandatory
      value={freeTextTownship ?? localize(location.township.text) ?? ''}
      placeholder={translate('township_name_placeholder')}
      maxLength={MAX_FREETEXT_TOWNSHIP_INPUT_LENGTH}
      disabled={isEditMode && !mayEdit}
      errorMessage={errorMessage}
      onChangeText={change}
      onBlur={onBlur}
    />
  )
}
