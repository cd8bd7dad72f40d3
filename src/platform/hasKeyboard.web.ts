/** Browsers do not say it. Whoever has a mouse has keys, too. */
export const hasKeyboard = (): boolean => matchMedia('(any-hover: hover)').matches
