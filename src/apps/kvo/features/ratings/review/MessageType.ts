/** Messages that an agent can write about a review. */
export const MessageType = { Reply: 'reply', Appeal: 'appeal' } as const
export type MessageType = (typeof MessageType)[keyof typeof MessageType]
