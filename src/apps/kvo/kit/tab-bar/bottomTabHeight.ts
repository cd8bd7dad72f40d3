/** The height of the bar of the main tabs; what must clear the bar places itself by it. */
export const BOTTOM_TAB_HEIGHT = 84

/** What lies at the end of a tab must not be covered by a snackbar that stays. */
export const SNACKBAR_ROOM = 72
