import { gql, type TypedDocumentNode } from '@apollo/client'
import type { ReferenceGroup } from '../../base/codes/ReferenceEntry'
import type { Page } from '../../base/requests/usePages'
import type { AccountManager, SpecialistDetail, SummarySpecialist } from '../../stores/credits/Inventory'
import { SpecialistSummaryFragments } from '../../stores/credits/SpecialistSummaryFragments'
import type { AnnouncementRecord } from './announcements/ANNOUNCEMENTS_QUERY'

export interface PerformanceOverview {
  totalListings?: number | null
  totalImpressions?: number | null
  totalPageViews?: number | null
  totalEnquiries?: number | null
  dateFrom?: string | null
  dateTo?: string | null
}

export interface DashboardResponse {
  viewer?: { accountManager?: AccountManager | null } | null
  summarySpecialist?: SummarySpecialist | null
  summaryDetailSpecialist?: { data?: SpecialistDetail[] | null } | null
  performanceByListings?: { globalOverview?: PerformanceOverview | null } | null
  announcementList?: Page<AnnouncementRecord> | null
  referenceTypes?: ReferenceGroup[] | null
}

interface Variables {
  listerID?: string
  page?: number
  limit?: number
  names?: string[]
}

/** Loads the performance of the agent's listings, the announcements and the account manager. */
export const dashboardQuery: TypedDocumentNode<DashboardResponse, Variables> = gql`
  ${SpecialistSummaryFragments.GET_SUMMARY_SPECIALIST}
  ${SpecialistSummaryFragments.GET_SUMMARY_DETAIL_SPECIALIST}
  query dashboardQuery($listerID: ID, $page: Int, $limit: Int, $names: [String!]) {
    viewer {
      id
      email
      accountManager {
        avatar
        displayName
        email
        contact {
          agentEmail
          primaryPhone { number phoneCodeReference { label } }
          didPhone { number phoneCodeReference { label } }
        }
      }
      permissions { dashboard { canViewDashboard } }
    }
    summarySpecialist { ...Summary }
    summaryDetailSpecialist {
      data { ...SpecialistDetail }
    }
    performanceByListings(listerId: $listerID) {
      globalOverview { totalListings totalImpressions totalPageViews totalEnquiries dateFrom dateTo }
    }
    announcementList(page: $page, limit: $limit) {
      data { id title postedDate typeCode description { en_GB } }
      pagination { total nextPageToken }
    }
    referenceTypes(names: $names) {
      name
      values { code description }
    }
  }
`
