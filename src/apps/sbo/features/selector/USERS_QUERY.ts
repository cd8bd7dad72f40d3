import { gql, type TypedDocumentNode } from '@apollo/client'
import type { Page } from '../../base/requests/usePages'
import type { AgentRecord } from './records'

interface Variables {
  keyword?: string | null
  isViewMyTeam?: boolean
  roleCode?: number
  organisationId?: number | null
  page?: number
}

export const USERS_QUERY: TypedDocumentNode<{ users?: Page<AgentRecord> | null }, Variables> = gql`
  query users($keyword: String, $isViewMyTeam: Boolean, $roleCode: Int, $organisationId: Int, $page: Int) {
    users(
      keyword: $keyword
      isViewMyTeam: $isViewMyTeam
      roleCode: $roleCode
      organisationId: $organisationId
      page: $page
    ) {
      data { id avatar fullName { en_GB } email organisationId }
      pagination { total nextPageToken limit page }
    }
  }
`
