/** Frame of an agent's photo. */
export const FrameType = { Default: 'default', Teal: 'teal', CallNow: 'callNow' } as const
export type FrameType = (typeof FrameType)[keyof typeof FrameType]
