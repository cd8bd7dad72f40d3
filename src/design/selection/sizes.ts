/** All sizes in this file are in points. */
export const DEFAULT_MIN_WIDTH = 48
export const DEFAULT_MIN_HEIGHT = 36
export const DEFAULT_ICON_SIZE = 20
export const BORDER_WIDTH = 1
/** How far the touch target of a close button extends beyond its icon. */
export const HIT_SLOP = 48

export const CHIP_MIN_WIDTH = 48
export const CHIP_MIN_HEIGHT = 36
export const CHIP_ICON_SIZE = DEFAULT_ICON_SIZE

export const TILES_ICON_SIZE = 24
export const TILES_WIDTH = 140
export const TILES_MIN_WIDTH = 140
export const TILES_MIN_HEIGHT = 80
export const TILES_BORDER_SELECTED = 2
export const TILES_BORDER_UNSELECTED = 1
