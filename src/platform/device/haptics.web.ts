/** Browsers have no haptic feedback. */
export const vibrate = () => {}
