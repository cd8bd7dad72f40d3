/** The side of an alert or tooltip where its arrow is. */
export const ArrowDirection = { Up: 'up', Down: 'down' } as const
export type ArrowDirection = (typeof ArrowDirection)[keyof typeof ArrowDirection]

export const CLOSE_ICON_HIT_SLOP = { top: 10, right: 10, bottom: 10, left: 10 }
