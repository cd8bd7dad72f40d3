import { gql, type TypedDocumentNode } from '@apollo/client'
import type { Place } from '../../../stores/places/Suggestion'

export interface PlacesVariables {
  /** Level of the places to return, such as "level2". */
  q?: string
  keyword?: string
  nanoIds?: string
  parentNanoId?: string
  parentLevel?: string
  page?: string
  limit?: number
  propertyTypeCode?: number
  propertyCategoryCode?: number
  includeOtherOption?: boolean
}

/** Finds places at one level of the hierarchy, such as townships. */
export const PLACES_V2_QUERY: TypedDocumentNode<{ placesV2?: { data?: Place[] | null } | null }, PlacesVariables> = gql`
  query places(
    $q: String
    $keyword: String
    $nanoIds: String
    $parentNanoId: String
    $page: String
    $limit: Int
    $parentLevel: String
    $propertyTypeCode: Int
    $propertyCategoryCode: Int
    $includeOtherOption: Boolean
  ) {
    placesV2(
      keyword: $keyword
      q: $q
      nanoIds: $nanoIds
      parentNanoId: $parentNanoId
      page: $page
      parentLevel: $parentLevel
      limit: $limit
      propertyTypeCode: $propertyTypeCode
      propertyCategoryCode: $propertyCategoryCode
      includeOtherOption: $includeOtherOption
    ) {
      data {
        address { en_GB }
        latitude
        longitude
        postCode
        buildingFacilities { description code }
        propertyGroupType { description code }
        propertyType { description code }
        level1 { nanoId text { en_GB } }
        level2 { nanoId text { en_GB } }
        level3 { nanoId text { en_GB } }
        level4 { text { en_GB } }
        level5 { nanoId text { en_GB } }
      }
    }
  }
`

/** Finds out whether an area has districts. Only for the older listing editor. */
export const DISTRICTS_QUERY: TypedDocumentNode<
  { places?: { data?: Pick<Place, 'level2'>[] | null } | null },
  { level1Id?: string | null }
> = gql`
  query districts($level1Id: String) {
    places(keyword: "", q: "level2", level1Id: $level1Id, limit: 1) {
      data { level2 { id } }
    }
  }
`

/** Returns the coordinates of an address. */
export const GEOCODE_QUERY: TypedDocumentNode<
  { geocode?: { lat?: number | null; lng?: number | null } | null },
  { address?: string }
> = gql`
  query geocode($address: String) {
    geocode(address: $address) { lat lng }
  }
`
