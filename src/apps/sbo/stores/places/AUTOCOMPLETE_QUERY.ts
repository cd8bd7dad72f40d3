import { gql, type TypedDocumentNode } from '@apollo/client'
import type { Place } from './Suggestion'

type Data = { autocomplete?: { data?: Place[] | null } | null }

/** Finds places of every level, with the details that are copied to a listing. */
export const AUTOCOMPLETE_QUERY: TypedDocumentNode<Data, { keyword: string }> = gql`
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
