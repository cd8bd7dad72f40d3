/** How far the strip has to be scrolled, or could still be, for an arrow to stand there. */
export const OFFSET_X_BEFORE_ARROW_APPEARS = 50
/** How far an arrow scrolls. */
export const ARROW_SCROLL_DISTANCE = 150
export const INDICATOR_HEIGHT = 3
export const MIN_TAB_WDITH = 108
export const MIN_TAB_HEIGHT = 64
/** What stays free at both ends of a strip whose tabs share its width. */
export const TAB_HORIZONTAL_PADDING = 10
