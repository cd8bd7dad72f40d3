import { gql, type TypedDocumentNode } from '@apollo/client'

interface Answer {
  mwNotificationUnreadCount?: { count?: number | null; hasUnreadNotifications?: boolean | null } | null
}

export const UNREAD_COUNT_QUERY: TypedDocumentNode<Answer, { getCount: boolean }> = gql`
  query mwNotificationUnreadCount($getCount: Boolean) {
    mwNotificationUnreadCount(getCount: $getCount) {
      count
      hasUnreadNotifications
    }
  }
`
