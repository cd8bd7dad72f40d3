/** Whether the device has a keyboard, so that texts may mention its keys. Never on phones. */
export const hasKeyboard = (): boolean => false
