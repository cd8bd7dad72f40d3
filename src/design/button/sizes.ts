export const BORDER_WIDTH = 1

/** Minimum height of a button, and minimum width of buttons with an `appearance`. */
export const DEFAULT_MIN_HEIGHT = 48
export const SMALL_MIN_HEIGHT = 40
export const ICON_SIZE = 24

export const LARGE_HEIGHT = 48
export const MEDIUM_HEIGHT = 40
export const SMALL_HEIGHT = 32
export const ICON_LARGE_SIZE = 24
export const ICON_MEDIUM_SIZE = 20
export const ICON_SMALL_SIZE = 16
