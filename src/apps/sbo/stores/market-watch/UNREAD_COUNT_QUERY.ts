import { gql, type TypedDocumentNode } from '@apollo/client'

interface Data {
  mwNotificationUnreadCount?: { count?: number | null; hasUnreadNotifications?: boolean | null } | null
}

export const UNREAD_COUNT_QUERY: TypedDocumentNode<Data, { getCount: boolean }> = gql`
  query mwNotificationUnreadCount($getCount: Boolean) {
    mwNotificationUnreadCount(getCount: $getCount) {
      count
      hasUnreadNotifications
    }
  }
`
