export const RightAccessoryType = { Next: 'NEXT', Done: 'DONE' } as const
export type RightAccessoryType = (typeof RightAccessoryType)[keyof typeof RightAccessoryType]
