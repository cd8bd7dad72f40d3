/** Distance of the app from the window's left edge. On phones, the app fills the screen. */
export const columnLeft = () => 0
