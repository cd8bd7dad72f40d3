/** Minimum overflow at one end of the row for an arrow to appear there. */
export const OFFSET_X_BEFORE_ARROW_APPEARS = 50
/** How far a press on an arrow scrolls. */
export const ARROW_SCROLL_DISTANCE = 150
export const INDICATOR_HEIGHT = 3
export const MIN_TAB_WDITH = 108
export const MIN_TAB_HEIGHT = 64
/** Padding at both ends of a row whose tabs share the width. */
export const TAB_HORIZONTAL_PADDING = 10
