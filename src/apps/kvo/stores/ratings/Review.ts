/** Status filters for reviews, in the service's format. */
export const FilterStatus = {
  All: 'APPROVED, REJECTED, CHALLENGED, SUSTAINED, OVERRULED',
  Appealed: 'CHALLENGED, SUSTAINED, OVERRULED'
} as const
export type FilterStatus = (typeof FilterStatus)[keyof typeof FilterStatus]

/** A review's first rating is the overall one, with the customer's text. The others are for single criteria. */
export interface Rating {
  identifier?: string | null
  name?: string | null
  description?: string | null
  rating?: number | null
  reviewMessage?: string | null
}

export interface Reply {
  reply?: string | null
  /** Time of the reply, in ms since 1970, like all times of a review. */
  replyDate?: number | null
}

/** A customer's review of the agent. */
export interface Review {
  recordId: string
  customerName?: string | null
  receivedTime?: number | null
  ratings?: Rating[] | null
  replies?: Reply[] | null
  agentPhotoUrl?: string | null
  /** Agency that the review was imported from. Missing for all other reviews. */
  importedReviewMeta?: { agency?: { displayName?: string | null } | null } | null
  /** Set once the agent has appealed. */
  challenge?: object | null
  approvedTime?: number | null
  rejectedTime?: number | null
  challengedTime?: number | null
  challengeApprovedTime?: number | null
  challengeRejectedTime?: number | null
}
