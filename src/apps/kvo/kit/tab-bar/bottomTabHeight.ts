/** Height of the main tab bar without the safe area. Use it to place elements above the bar. */
export const BOTTOM_TAB_HEIGHT = 84

/** Space at the end of a tab's content, so that a persistent snackbar doesn't cover it. */
export const SNACKBAR_SPACE = 72
