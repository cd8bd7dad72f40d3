import { useQuery } from '@apollo/client/react'
import { localize } from '../../../../base/formats/localize'
import { CITY_LEVEL_PROP, STATE_LEVEL_PROP } from '../../../../base/places/levels'
import { translate } from '../../../../base/texts/translate'
import { useFeatureToggle } from '../../../../stores/flags/useFeatureToggle'
import { useListingsCreation } from '../../../../stores/listing-creation/useListingsCreation'
import type { EditedListing } from '../../listing/EditedListing'
import { PLACES_V2_QUERY } from '../../listing/placeQueries'
import { usePropertyCodes } from '../pickers/usePropertyCodes'
import { type Field, getShouldShowField, MAX_FREETEXT_TOWNSHIP_INPUT_LENGTH, RENDER_ITEMS } from '../rules/fields'
import { isShowPropertyField } from '../rules/parents'

export interface FieldState {
  mandatory: boolean
  disabled: boolean
  errorMessage?: string
}

/** Returns whether the selected state has no cities, and so no townships. Selangor is one example. */
function useHasNoCity(): boolean {
  const { state, city } = useListingsCreation().location
  const codes = usePropertyCodes()
  const search = {
    q: CITY_LEVEL_PROP,
    parentLevel: STATE_LEVEL_PROP,
    parentNanoId: state.nanoId ?? undefined,
    limit: 1
  }
  const { data } = useQuery(PLACES_V2_QUERY, {
    variables: { ...search, ...codes },
    skip: !state.nanoId || Boolean(city.nanoId)
  })
  return data !== undefined && !data.placesV2?.data?.length
}

/** Returns the state of each field in the first step. With `isChecked`, empty mandatory fields show an error. */
export function useFields(listing: EditedListing | undefined, isChecked: boolean) {
  const { location, stepState, freeTextTownship, validatorErrMsg, isEditMode, showFirstStepFields } =
    useListingsCreation()
  const listingCreationV3 = useFeatureToggle().featureFlag?.listingCreationV3 === true
  const { disabledFields, hiddenFields, mandatoryFields } = stepState
  const permissions = listing?.requestorListingPermission

  const isShown = (field: Field) =>
    getShouldShowField(
      field,
      location.selectedPropertyTypeCode,
      hiddenFields,
      location.selectedPropertyGroupTypeCode,
      location.selectedPropertyCategoryTypeCode,
      listingCreationV3
    ) &&
    (field !== 'property' ||
      isShowPropertyField({ propertyCategoryType: { code: location.selectedPropertyCategoryTypeCode } }))

  const hasNoCity = useHasNoCity()
  const hasNoOptions = (field: Field) => hasNoCity && (field === 'city' || field === 'township')
  const isMandatory = (field: Field) => field === 'storey' || (mandatoryFields.includes(field) && !hasNoOptions(field))
  const isDisabled = (field: Field) =>
    field === 'property' && isEditMode ? !permissions?.canEditLocationLevel5Id : disabledFields.includes(field)

  const township = freeTextTownship ?? localize(location.township.text)
  const values: Partial<Record<Field, unknown>> = {
    state: location.state.nanoId,
    city: location.city.nanoId,
    township: township?.trim() || (freeTextTownship === null && location.disableTownshipCheck),
    postCode: location.postCode.trim(),
    propertyGroup: location.selectedPropertyGroupTypeCode,
    propertyCategory: location.selectedPropertyCategoryTypeCode,
    propertyType: location.selectedPropertyTypeCode,
    property: location.property.nanoId,
    storey: location.storeyTypeCode
  }
  // Disabled fields never count as missing, because the agent can't fill them in.
  const isMissing = (field: Field) =>
    field in values && isShown(field) && isMandatory(field) && !isDisabled(field) && !values[field]

  function townshipError(): string | undefined {
    if (freeTextTownship === null || (isEditMode && isDisabled('township'))) return undefined
    if (!freeTextTownship.trim()) {
      return isChecked || freeTextTownship ? translate('error_required_field') : undefined
    }
    if (freeTextTownship.length >= MAX_FREETEXT_TOWNSHIP_INPUT_LENGTH) {
      return translate('step1_township_limit_char_error', { count: MAX_FREETEXT_TOWNSHIP_INPUT_LENGTH })
    }
    return validatorErrMsg.freeTextTownship ?? undefined
  }
  const typedTownshipError = townshipError()
  const isInvalid = (field: Field) => isMissing(field) || (field === 'township' && Boolean(typedTownshipError))
  const firstInvalid = RENDER_ITEMS.find(isInvalid)

  return {
    isShown,
    stateOf: (field: Field): FieldState => ({
      mandatory: isMandatory(field),
      disabled: isDisabled(field),
      errorMessage: isChecked && isMissing(field) ? translate('error_required_field') : undefined
    }),
    typedTownshipError,
    firstInvalid,
    isComplete: showFirstStepFields && !firstInvalid
  }
}

export type Fields = ReturnType<typeof useFields>
