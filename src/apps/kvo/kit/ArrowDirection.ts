/** The side of an alert or a tip at which its pointer stands. */
export const ArrowDirection = { Up: 'up', Down: 'down' } as const
export type ArrowDirection = (typeof ArrowDirection)[keyof typeof ArrowDirection]

/** How far around the close icon of such an alert a touch still counts. */
export const CLOSE_ICON_HIT_SLOP = { top: 10, right: 10, bottom: 10, left: 10 }
