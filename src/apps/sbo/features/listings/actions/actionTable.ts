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
  /** What the agent needs to be allowed for the listing. */
  permission?: keyof ListingPermissions
  /** What else a listing needs. */
  isFor?: (listing: Listing) => boolean
  /** The option of a listing's own sheet. */
  singleAction?: number
  /** How it is done to many listings at once. */
  bulk?: {
    code: number
    /** What the agent needs to be allowed altogether. */
    permission: AgentPermission
    /** Tiers that it is for. */
    tiers?: readonly number[]
  }
}

export const isPremiumTier = ({ listingProduct }: Listing): boolean =>
  listingProduct?.code === productCodes.premium || listingProduct?.code === productCodes.premiumPlus

const isBelowPremium = (listing: Listing) => !listing.isDegraded && !isPremiumTier(listing)

/** What agents can do with their listings, and when. */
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

/** What the agent can do with the listing, in the order in which it is offered. */
export const actionsOf = (listing: Listing): ListingAction[] =>
  actionTable.filter(rule => allows(rule, listing)).map(({ action }) => action)

/** The same for a listing's own sheet. A card has buttons for all but two of them. */
export function sheetActionsOf(listing: Listing, source: ActionSource): ListingAction[] {
  const { extend, cancelAutoUpgrade } = singleAction
  const codes: readonly number[] = source === 'myListings' ? [extend, cancelAutoUpgrade] : Object.values(singleAction)
  return actionTable
    .filter(rule => rule.singleAction !== undefined && codes.includes(rule.singleAction) && allows(rule, listing))
    .map(({ action }) => action)
}

export interface BulkAction {
  action: ListingAction
  /** Of `bulkOperationType`. */
  code: number
}

/** What the agent can do with many listings of one status at once. */
export const bulkActionsOf = (statusCode: number, permissions?: Permissions | null): BulkAction[] =>
  actionTable.flatMap(({ action, statuses, bulk }) =>
    bulk && statuses.includes(statusCode) && permissions?.listing?.[bulk.permission] === true
      ? [{ action, code: bulk.code }]
      : []
  )

/** Whether a listing can be chosen for a bulk action. */
export function isForBulk(listing: Listing, code: number): boolean {
  const rule = actionTable.find(({ bulk }) => bulk?.code === code)
  const { tiers } = rule?.bulk ?? {}
  return rule !== undefined && allows(rule, listing) && (!tiers || tiers.includes(listing.listingProduct?.code ?? 0))
}
