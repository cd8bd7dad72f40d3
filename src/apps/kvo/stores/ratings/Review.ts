/** Which reviews the service lists, as it wants to be asked for them. */
export const FilterStatus = {
  All: 'APPROVED, REJECTED, CHALLENGED, SUSTAINED, OVERRULED',
  Appealed: 'CHALLENGED, SUSTAINED, OVERRULED'
} as const
export type FilterStatus = (typeof FilterStatus)[keyof typeof FilterStatus]

/** The first one is the overall rating with the customer's words, each further one that of a criterion. */
export interface Rating {
  identifier?: string | null
  name?: string | null
  /** What the criterion means. */
  description?: string | null
  rating?: number | null
  reviewMessage?: string | null
}

export interface Reply {
  reply?: string | null
  /** As all times of a review, in milliseconds. */
  replyDate?: number | null
}

/** What a customer thinks of the agent. */
export interface Review {
  recordId: string
  customerName?: string | null
  receivedTime?: number | null
  ratings?: Rating[] | null
  replies?: Reply[] | null
  agentPhotoUrl?: string | null
  /** Of reviews that an agency has handed on. */
  importedReviewMeta?: { agency?: { displayName?: string | null } | null } | null
  /** There once the agent has appealed. */
  challenge?: object | null
  approvedTime?: number | null
  rejectedTime?: number | null
  challengedTime?: number | null
  challengeApprovedTime?: number | null
  challengeRejectedTime?: number | null
}
