/** How long a press takes to start a drag. */
export const HOLD_MS = 400
