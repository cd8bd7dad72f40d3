import { useListingsCreation } from '../../../../stores/listing-creation/useListingsCreation'

/** Only places that have properties of the chosen type are found. */
export function usePropertyCodes() {
  const { selectedPropertyCategoryTypeCode, selectedPropertyTypeCode } = useListingsCreation().location
  return {
    propertyCategoryCode: selectedPropertyCategoryTypeCode ?? 0,
    propertyTypeCode: selectedPropertyTypeCode ?? 0
  }
}
