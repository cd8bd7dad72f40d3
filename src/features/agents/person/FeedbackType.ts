export const FeedbackType = { Like: 'Like', Dislike: 'Dislike' } as const
export type FeedbackType = (typeof FeedbackType)[keyof typeof FeedbackType]
