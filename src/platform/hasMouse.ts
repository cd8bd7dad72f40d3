/** Whether rows need a scroll bar, because a mouse can't swipe them. Never on phones. */
export const hasMouse = (): boolean => false
