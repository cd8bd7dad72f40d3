import {
  DASHBOARD_VIEW_ARCHIVED_MESSAGES,
  DASHBOARD_VIEW_ARCHIVED_MESSAGES_LABEL,
  DASHBOARD_VIEW_TOTAL_MESSAGES,
  DASHBOARD_VIEW_TOTAL_MESSAGES_LABEL,
  DASHBOARD_VIEW_UNREAD_MESSAGES,
  DASHBOARD_VIEW_UNREAD_MESSAGES_LABEL
} from '../../../base/analytics/eventNames'

export const MessageType = { New: 'new', Inbox: 'inbox', Archived: 'archived' } as const
export type MessageType = (typeof MessageType)[keyof typeof MessageType]

/** Analytics keys of the message counts. */
export const ANALYTICS_DATA_VALUE_NAME = {
  new: 'new_message_count',
  inbox: 'inbox_message_count',
  archived: 'archived_message_count'
} as const satisfies Record<MessageType, string>

export const ANALYTICS_EVENT_NAME: Record<MessageType, string> = {
  new: DASHBOARD_VIEW_UNREAD_MESSAGES,
  inbox: DASHBOARD_VIEW_TOTAL_MESSAGES,
  archived: DASHBOARD_VIEW_ARCHIVED_MESSAGES
}

export const ANALYTICS_EVENT_LABEL: Record<MessageType, string> = {
  new: DASHBOARD_VIEW_UNREAD_MESSAGES_LABEL,
  inbox: DASHBOARD_VIEW_TOTAL_MESSAGES_LABEL,
  archived: DASHBOARD_VIEW_ARCHIVED_MESSAGES_LABEL
}
