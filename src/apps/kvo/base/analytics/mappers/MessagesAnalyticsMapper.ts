import { BaseMapper, eventPayLoadIfAny } from './BaseMapper'

export class MessagesAnalyticsMapper extends BaseMapper {
  map(counts: {
    new_message_count?: number
    archived_message_count?: number
    inbox_message_count?: number
    unread_message_count?: number
  }) {
    return eventPayLoadIfAny({
      'Count of Unread / New Messages': counts.new_message_count,
      'Count of Archived Messages': counts.archived_message_count,
      'Count of Total Messages': counts.inbox_message_count,
      'Count of Unread Messages': counts.unread_message_count
    })
  }
}
