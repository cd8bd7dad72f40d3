/** Phones handle keys on their controls themselves. */
export function watchChoiceKeys() {}
