/** A mouse can't swipe a row sideways, so the row needs a scroll bar. */
export const hasMouse = (): boolean => matchMedia('(hover: hover) and (pointer: fine)').matches
