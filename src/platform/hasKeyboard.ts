/** Whether pages may speak of keys. Phones have none. */
export const hasKeyboard = (): boolean => false
