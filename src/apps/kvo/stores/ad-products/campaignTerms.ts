import { serviceAddress } from '@platform/build/settings'
import { selectByMarket } from '../../base/constants/build'
import type { PriorityKey } from './campaignConfig'

/** Minimum duration of a campaign, in days. */
export const MIN_DURATION = 3
export const MAX_DURATION = 30
/** A campaign with fewer days left counts as expiring. */
export const CAMPAIGN_EXPIRING_THRESHOLD = 3
/** Quality score below which agents are advised to improve a listing before they promote it. */
export const LISTING_QUALITY_SCORE = 95
export const DEFAULT_DAILY_APPEARANCE_SEARCH = '1000'

interface PriorityStep {
  index: number
  key: PriorityKey
  label: string
  stepLabel: string
  price: number
  promo: number
}

const step = (index: number, key: PriorityKey, name: string): PriorityStep => ({
  index,
  key,
  label: `${name} Priority`,
  stepLabel: name,
  price: 10,
  promo: 5
})

export const DEFAULT_PRIORITY_CONFIG_DATA: readonly PriorityStep[] = [
  step(0, 'low', 'Low'),
  step(1, 'medium', 'Medium'),
  step(2, 'high', 'High'),
  step(3, 'highest', 'Highest')
]

export const SectionType = {
  ListingPriority: 'LISTING_PRIORITY',
  DailyBudget: 'DAILY_BUDGET',
  CampaignDuration: 'CAMPAIGN_DURATION'
} as const
export type SectionType = (typeof SectionType)[keyof typeof SectionType]

export const PromoteButtonStatus = {
  Default: 'default',
  New: 'new',
  Active: 'active',
  Terminated: 'terminated'
} as const

export const PromoteStatusCode = {
  Draft: 'draft',
  Active: 'active',
  Completed: 'completed',
  Terminated: 'terminated',
  Stopped: 'stopped'
} as const
export type PromoteStatusCode = (typeof PromoteStatusCode)[keyof typeof PromoteStatusCode]

export const PromoteTerminatedReason = {
  InsufficientBalance: 'insufficientBalance',
  ListingChanged: 'listingChanged',
  ListingDeactivated: 'listingDeactivated',
  ListingExpired: 'listingExpired'
} as const
export type PromoteTerminatedReason = (typeof PromoteTerminatedReason)[keyof typeof PromoteTerminatedReason]

/** Help article for agents. Empty in markets without campaigns. */
export const PROMOTE_LEARN_MORE_LINK = selectByMarket({
  sg: `${serviceAddress('help-centre')}/en/articles/6725082-what-is-promoted-listings`,
  my: '',
  th: ''
})
