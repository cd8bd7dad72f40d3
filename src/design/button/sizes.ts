export const BORDER_WIDTH = 1

/** Also the minimum width of a two-axis button. */
export const DEFAULT_MIN_HEIGHT = 48
export const SMALL_MIN_HEIGHT = 40
export const ICON_SIZE = 24

export const LARGE_HEIGHT = 48
export const MEDIUM_HEIGHT = 40
export const SMALL_HEIGHT = 32
export const ICON_LARGE_SIZE = 24
export const ICON_MEDIUM_SIZE = 20
export const ICON_SMALL_SIZE = 16
