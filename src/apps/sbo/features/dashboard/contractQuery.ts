import { gql, type TypedDocumentNode } from '@apollo/client'
import type { Inventory, SubscriptionRecord } from '../../stores/credits/Inventory'

export interface ContractResponse {
  subscription?: SubscriptionRecord[] | null
  inventory?: Inventory[] | null
  reAdvertiseCreditUsage?: { totalOwnCost?: number | null } | null
}

interface Variables {
  inventoryVersion?: number
  subscriptionVersion?: number
  isActive?: boolean
}

/** Loads the agent's subscription and the remaining credits of each package. */
export const contractQuery: TypedDocumentNode<ContractResponse, Variables> = gql`
  query contractQuery($inventoryVersion: Int, $subscriptionVersion: Int, $isActive: Boolean) {
    subscription(version: $subscriptionVersion) { vevId name region startDate endDate isNewPackage }
    inventory(version: $inventoryVersion, isActive: $isActive) {
      provisionedBy {
        type { id label }
        provisioned {
          statusBreakdown {
            provisioned { expiryDate isCarryOver total }
            available { expiryDate isCarryOver total }
          }
          type
          duration
          expiryDate
          statuses { available }
        }
      }
    }
    reAdvertiseCreditUsage { totalOwnCost }
  }
`
