/** Status filters for reviews, in the service's format. */
export const FilterStatus = {
  All: 'APPROVED, REJECTED, CHALLENGED, SUSTAINED, OVERRULED',
  Appealed: 'CHALLENGED, SUSTAINED, OVERRULED'
} as const
export type FilterStatus = (typeof FilterStatus)[keyof typeof FilterStatus]

/** The first rating is the overall one, with the customer's text. The others are for single criteria. */
export interface Rating {
  identifier?: string | null
  name?: string | null
  /** Explains the criterion. */
  description?: string | null
  rating?: number | null
  reviewMessage?: string | null
}

export interface Reply {
  reply?: string | null
  /** In ms since 1970, like all times of a review. */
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
  /** Only set for reviews imported from an agency. */
  importedReviewMeta?: { agency?: { displayName?: string | null } | null } | null
  /** Set once the agent has appealed. */
  challenge?: object | null
  approvedTime?: number | null
  rejectedTime?: number | null
  challengedTime?: number | null
  challengeApprovedTime?: number | null
  challengeRejectedTime?: number | null
}
