import { gql, type TypedDocumentNode } from '@apollo/client'
import type { Page } from '../../base/requests/usePages'
import type { PlaceRecord } from './records'

interface Variables {
  searchText: string
  level: string
  page?: string
  level1Id?: string | null
}

export const PLACES_QUERY: TypedDocumentNode<{ places?: Page<PlaceRecord> | null }, Variables> = gql`
  query placesQuery($searchText: String!, $level: String!, $page: String, $level1Id: String) {
    places(
      keyword: $searchText
      q: $level
      page: $page
      level1Id: $level1Id
      limit: 0
      includeBuildingFacilityCodes: true
    ) {
      data {
        latitude
        longitude
        address { en_GB }
        postCode
        propertyType { code description }
        level1 { id text { en_GB } }
        level2 { id text { en_GB } }
        level3 { text { en_GB } }
        level4 { text { en_GB } }
        level5 { id text { en_GB } }
        buildingFacilities { code }
      }
      pagination { total nextPageToken limit page }
    }
  }
`
