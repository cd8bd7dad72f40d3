/** The height of the bar of the main tabs; what must clear the bar places itself by it. */
export const BOTTOM_TAB_HEIGHT = 84
