import { gql, type TypedDocumentNode } from '@apollo/client'
import type { LocalizedText } from '../../../base/formats/localize'
import type { Page } from '../../../base/requests/usePages'

export interface AnnouncementRecord {
  id: string
  title?: string | null
  postedDate?: string | null
  typeCode?: number | null
  description?: LocalizedText | null
}

interface Data {
  announcementList?: Page<AnnouncementRecord> | null
}

/** Loads all announcements, newest first. */
export const ANNOUNCEMENTS_QUERY: TypedDocumentNode<Data, { page?: number; limit?: number }> = gql`
  query announcementList($page: Int, $limit: Int) {
    announcementList(page: $page, limit: $limit) {
      data { id title postedDate typeCode description { en_GB } }
      pagination { total nextPageToken }
    }
  }
`
