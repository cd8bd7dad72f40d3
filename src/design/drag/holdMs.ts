/** How long a press takes to start a drag, in ms. */
export const HOLD_MS = 400
