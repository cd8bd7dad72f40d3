/** Side of an alert or tooltip that its arrow is on. */
export const ArrowDirection = { Up: 'up', Down: 'down' } as const
export type ArrowDirection = (typeof ArrowDirection)[keyof typeof ArrowDirection]

/** Extra touch area around the close icon of an alert or tooltip. */
export const CLOSE_ICON_HIT_SLOP = { top: 10, right: 10, bottom: 10, left: 10 }
