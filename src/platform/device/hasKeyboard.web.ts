/** Browsers don't report whether there is a keyboard, but a device with a mouse usually has one. */
export const hasKeyboard = (): boolean => matchMedia('(any-hover: hover)').matches
