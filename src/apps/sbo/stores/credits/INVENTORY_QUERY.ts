import { gql, type TypedDocumentNode } from '@apollo/client'
import type { AccountManager, Inventory, SpecialistDetail, SubscriptionRecord, SummarySpecialist } from './Inventory'
import { SpecialistSummaryFragments } from './SpecialistSummaryFragments'

export interface InventoryResponse {
  inventory?: Inventory[] | null
  viewer?: { accountManager?: AccountManager | null } | null
  subscription?: SubscriptionRecord[] | null
  reAdvertiseCreditUsage?: { totalOwnCost?: number | null } | null
  summarySpecialist?: SummarySpecialist | null
  summaryDetailSpecialist?: { data?: SpecialistDetail[] | null } | null
}

interface Variables {
  isActive?: boolean
  inventoryVersion?: number
  subscriptionVersion?: number
  skipSpecialist: boolean
}

/** Variables for the response format that supports consecutive subscription packages. */
export const PACKAGE_VERSIONS = { isActive: true, inventoryVersion: 2, subscriptionVersion: 2 }

/** Loads the agent's subscription, and the credits that they bought, spent and have left. */
export const INVENTORY_QUERY: TypedDocumentNode<InventoryResponse, Variables> = gql`
  ${SpecialistSummaryFragments.GET_SUMMARY_SPECIALIST}
  ${SpecialistSummaryFragments.GET_SUMMARY_DETAIL_SPECIALIST}
  query inventory(
    $isActive: Boolean
    $inventoryVersion: Int
    $subscriptionVersion: Int
    $skipSpecialist: Boolean!
  ) {
    inventory(isActive: $isActive, version: $inventoryVersion) {
      user { id }
      organisation { isAgency isBranch }
      expiryDate
      provisionedBy {
        conversion {
          type
          fromType
          brand
          statuses { provisioned }
          statusBreakdown {
            provisioned { expiryDate total summaryType { code description } }
          }
        }
        type { id code description }
        provisioned {
          listingProduct { id code description }
          statusBreakdown {
            provisioned { expiryDate isCarryOver total summaryType { code description } }
            available { expiryDate isCarryOver total summaryType { code description } }
          }
          type
          duration
          expiryDate
          statuses { used provisioned available }
          nextQuaterAllocation {
            startDate
            expiryDate
            statuses { used provisioned available }
          }
        }
      }
    }
    viewer {
      id
      email
      accountManager {
        avatar
        displayName
        email
        contact {
          primaryPhone { number phoneCodeReference { label } }
          didPhone { number phoneCodeReference { label } }
        }
      }
    }
    subscription(version: $subscriptionVersion) { name endDate isNewPackage }
    reAdvertiseCreditUsage { totalOwnCost }
    summarySpecialist @skip(if: $skipSpecialist) { ...Summary }
    summaryDetailSpecialist @skip(if: $skipSpecialist) {
      data { ...SpecialistDetail }
    }
  }
`
