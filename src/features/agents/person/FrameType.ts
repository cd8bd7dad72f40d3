/** What an agent's photo is shown in. */
export const FrameType = { Default: 'default', Teal: 'teal', CallNow: 'callNow' } as const
export type FrameType = (typeof FrameType)[keyof typeof FrameType]
