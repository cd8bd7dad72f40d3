/** Browsers have no haptic feedback. */
export const knock = () => {}
