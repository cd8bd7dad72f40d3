import { gql, type TypedDocumentNode } from '@apollo/client'
import type { Page } from '../../base/requests/usePages'
import type { OrganisationRecord } from './records'

interface Variables {
  organisationTypeCode?: number | null
  sortBy?: string
  searchText?: string | null
  page?: string
}

export const ORGANISATIONS_QUERY: TypedDocumentNode<{ organisations?: Page<OrganisationRecord> | null }, Variables> =
  gql`
  query organisation($organisationTypeCode: Int, $sortBy: String, $searchText: String, $page: String) {
    organisations(organisationTypeCode: $organisationTypeCode, sortBy: $sortBy, searchText: $searchText, page: $page) {
      data { id logo name { en_GB } isAgency isBranch }
      pagination { total nextPageToken limit page }
    }
  }
`
