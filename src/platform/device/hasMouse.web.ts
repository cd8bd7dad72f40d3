/** Whether the agent uses a mouse. Rows then need a scroll bar, because a mouse can't swipe them. */
export const hasMouse = (): boolean => matchMedia('(hover: hover) and (pointer: fine)').matches
