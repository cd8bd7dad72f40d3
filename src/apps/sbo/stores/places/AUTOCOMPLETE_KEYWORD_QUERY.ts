import { gql, type TypedDocumentNode } from '@apollo/client'
import type { SuggestedPlace } from './SuggestedPlace'

type Data = { autocomplete?: { data?: SuggestedPlace[] | null } | null }

/** Finds places of every level by name. */
export const AUTOCOMPLETE_KEYWORD_QUERY: TypedDocumentNode<Data, { keyword: string; showAllProjects?: boolean }> = gql`
    query autoCompleteQuery($keyword: String!, $showAllProjects: Boolean = false) {
      autocomplete(
        keyword: $keyword
        limit: 15
        resolveLocation: true
        singleRequest: true
        showAllProjects: $showAllProjects
      ) {
        data {
          latitude
          longitude
          postCode
          level1 { nanoId text { en_GB } }
          level2 { nanoId text { en_GB } }
          level3 { nanoId text { en_GB } }
          level5 { nanoId text { en_GB } }
          address { en_GB }
          propertyGroupType { code description }
          propertyType { code description }
        }
      }
    }
  `
