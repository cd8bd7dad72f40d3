/** Whether texts may mention keyboard shortcuts. */
export const hasKeyboard = (): boolean => false
