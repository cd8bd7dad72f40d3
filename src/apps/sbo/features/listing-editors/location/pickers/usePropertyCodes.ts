import { useListingsCreation } from '../../../../stores/listing-creation/useListingsCreation'

/** Returns search variables that limit the results to places with the selected property type. */
export function usePropertyCodes() {
  const { selectedPropertyCategoryTypeCode, selectedPropertyTypeCode } = useListingsCreation().location
  return {
    propertyCategoryCode: selectedPropertyCategoryTypeCode ?? 0,
    propertyTypeCode: selectedPropertyTypeCode ?? 0
  }
}
