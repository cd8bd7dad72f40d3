/** How far the app stands from the window's left edge: on phones it fills the screen. */
export const columnLeft = () => 0
