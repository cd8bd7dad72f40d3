import { referenceData } from '../../../base/codes/referenceData'
import type { Permissions } from '../../../base/user/Viewer'
import type { Listing, ListingPermissions } from '../../../stores/listings/Listing'
import type { ActionSource } from './logAction'

const { statusCodes, productCodes, bulkOperationType, singleAction } = referenceData
const { draft, online, offline, expired } = statusCodes

export type ListingAction =
  | 'reactivate'
  | 'offline'
  | 'delete'
  | 'readvertise'
  | 'upgrade'
  | 'extend'
  | 'duplicate'
  | 'cancelAutoUpgrade'
  | 'share'

type AgentPermission = keyof NonNullable<Permissions['listing']>

interface ActionRule {
  action: ListingAction
  statuses: readonly number[]
  /** Permission that the agent needs for this listing. */
  permission?: keyof ListingPermissions
  /** Conditions for the listing, in addition to its status and the agent's permission. */
  isFor?: (listing: Listing) => boolean
  /** Code of the action on a listing's bottom sheet. Missing if the bottom sheet doesn't offer the action. */
  singleAction?: number
  /** Missing if the action can't be applied to several listings at once. */
  bulk?: {
    code: number
    /** Permission that the agent needs for this bulk action. */
    permission: AgentPermission
    /** Tiers of the listings that can be selected. Defaults to all. */
    tiers?: readonly number[]
  }
}

export const isPremiumTier = ({ listingProduct }: Listing): boolean =>
  listingProduct?.code === productCodes.premium || listingProduct?.code === productCodes.premiumPlus

const isBelowPremium = (listing: Listing) => !listing.isDegraded && !isPremiumTier(listing)

/** All actions on listings, with their conditions. */
export const actionTable: readonly ActionRule[] = [
  {
    action: 'reactivate',
    statuses: [offline],
    permission: 'canPublishListing',
    singleAction: singleAction.reactivate,
    bulk: { code: bulkOperationType.online, permission: 'canBulkReactive' }
  },
  {
    action: 'reactivate',
    statuses: [expired],
    permission: 'canPublishListing',
    singleAction: singleAction.reactivate,
    bulk: { code: bulkOperationType.onlineExpired, permission: 'canBulkPublish' }
  },
  {
    action: 'readvertise',
    statuses: [online],
    permission: 'canReAdvertiseListing',
    isFor: isBelowPremium,
    bulk: {
      code: bulkOperationType.readvertise,
      permission: 'canBulkReAdvertise',
      tiers: [productCodes.standard, productCodes.featured]
    }
  },
  {
    action: 'upgrade',
    statuses: [online],
    permission: 'canUpgradeListing',
    isFor: isBelowPremium,
    bulk: { code: bulkOperationType.upgrade, permission: 'canBulkUpgrade', tiers: [productCodes.standard] }
  },
  {
    action: 'extend',
    statuses: [online],
    permission: 'canExtendListing',
    singleAction: singleAction.extend,
    bulk: { code: bulkOperationType.extend, permission: 'canBulkExtend' }
  },
  {
    action: 'cancelAutoUpgrade',
    statuses: [online],
    isFor: ({ isAutoUpgrade }) => isAutoUpgrade === true,
    singleAction: singleAction.cancelAutoUpgrade
  },
  { action: 'share', statuses: [online], singleAction: singleAction.share },
  {
    action: 'duplicate',
    statuses: [draft, online, offline, expired],
    permission: 'canDuplicateListing',
    singleAction: singleAction.duplicate
  },
  {
    action: 'offline',
    statuses: [online],
    permission: 'canOfflineListing',
    singleAction: singleAction.offline,
    bulk: { code: bulkOperationType.offline, permission: 'canBulkOffline' }
  },
  {
    action: 'delete',
    statuses: [draft, offline, expired],
    permission: 'canDeleteListing',
    singleAction: singleAction.delete,
    bulk: { code: bulkOperationType.delete, permission: 'canBulkDelete' }
  }
]

const allows = ({ statuses, permission, isFor }: ActionRule, listing: Listing) =>
  statuses.includes(listing.status?.code ?? 0) &&
  (!permission || listing.requestorListingPermission?.[permission] === true) &&
  (!isFor || isFor(listing))

/** Returns the actions that the agent can take on a listing, in display order. */
export const actionsOf = (listing: Listing): ListingAction[] =>
  actionTable.filter(rule => allows(rule, listing)).map(({ action }) => action)

/** Returns the actions for a listing's bottom sheet. In the list, it only offers `extend` and `cancelAutoUpgrade`. */
export function sheetActionsOf(listing: Listing, source: ActionSource): ListingAction[] {
  const { extend, cancelAutoUpgrade } = singleAction
  const codes: readonly number[] = source === 'myListings' ? [extend, cancelAutoUpgrade] : Object.values(singleAction)
  return actionTable
    .filter(rule => rule.singleAction !== undefined && codes.includes(rule.singleAction) && allows(rule, listing))
    .map(({ action }) => action)
}

export interface BulkAction {
  action: ListingAction
  /** One of `referenceData.bulkOperationType`. */
  code: number
}

/** Returns the bulk actions for listings with this status. */
export const bulkActionsOf = (statusCode: number, permissions?: Permissions | null): BulkAction[] =>
  actionTable.flatMap(({ action, statuses, bulk }) =>
    bulk && statuses.includes(statusCode) && permissions?.listing?.[bulk.permission] === true
      ? [{ action, code: bulk.code }]
      : []
  )

/** Returns whether a listing can be selected for a bulk action. */
export function isForBulk(listing: Listing, code: number): boolean {
  const rule = actionTable.find(({ bulk }) => bulk?.code === code)
  const { tiers } = rule?.bulk ?? {}
  return rule !== undefined && allows(rule, listing) && (!tiers || tiers.includes(listing.listingProduct?.code ?? 0))
}
