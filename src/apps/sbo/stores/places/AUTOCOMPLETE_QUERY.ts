import { gql, type TypedDocumentNode } from '@apollo/client'
import type { Place } from './Suggestion'

type Answer = { autocomplete?: { data?: Place[] | null } | null }

/** Places of every level, with what a listing there takes over. */
export const AUTOCOMPLETE_QUERY: TypedDocumentNode<Answer, { keyword: string }> = gql`
  query autocomplete($keyword: String!) {
    autocomplete(keyword: $keyword, limit: 15, resolveLocation: true, singleRequest: true) {
      data {
        latitude
        longitude
        postCode
        buildingFacilities { description code }
        propertyType { description code }
        propertyGroupType { description code }
        propertyCategoryType { code description }
        address { en_GB }
        level1 { nanoId text { en_GB } }
        level2 { nanoId text { en_GB } }
        level3 { nanoId text { en_GB } }
        level4 { nanoId text { en_GB } }
        level5 { nanoId text { en_GB } }
      }
    }
  }
`
