/**
 * Whether the agent uses a mouse. Rows then need a scroll bar, because a mouse can't swipe them. Always false on
 * phones.
 */
export const hasMouse = (): boolean => false
