/** Without a mouse, rows are swiped sideways and need no scroll bar. */
export const hasMouse = (): boolean => false
