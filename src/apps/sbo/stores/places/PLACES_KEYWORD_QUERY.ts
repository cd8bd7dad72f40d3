import { gql, type TypedDocumentNode } from '@apollo/client'
import type { PlacesPagination, SuggestedPlace } from './SuggestedPlace'

type Data = { places?: { data?: SuggestedPlace[] | null; pagination?: PlacesPagination | null } | null }

/** Finds places for the older screens, page by page. */
export const PLACES_KEYWORD_QUERY: TypedDocumentNode<Data, { keyword: string; page?: string }> = gql`
  query placesQuery($keyword: String, $page: String) {
    places(keyword: $keyword, page: $page, searchAddress: true) {
      data {
        level1 { id text { en_GB } }
        level2 { id text { en_GB } }
        level3 { id text { en_GB } }
        level5 { id text { en_GB } }
        address { en_GB }
        propertyType { description }
      }
      pagination { total nextPageToken limit page }
    }
  }
`
