/** How long an item is pressed until it is held. */
export const HOLD_MS = 400
