// Customer reviews of an agent, and the agent's replies and appeals.

export const ApprovalStatus = { Approved: 'APPROVED', Rejected: 'REJECTED' } as const

export const ChallengeStatus = { Pending: 'PENDING', Overruled: 'OVERRULED', Sustained: 'SUSTAINED' } as const

export const MessageType = { Reply: 'reply', Appeal: 'appeal' } as const
export type MessageType = (typeof MessageType)[keyof typeof MessageType]

/** Review statuses that each filter option includes. */
export const FilterStatus = {
  All: 'APPROVED, REJECTED, CHALLENGED, SUSTAINED, OVERRULED',
  Appealed: 'CHALLENGED, SUSTAINED, OVERRULED'
} as const
export type FilterStatus = (typeof FilterStatus)[keyof typeof FilterStatus]
