/** Phones know what their controls do with keys. */
export function watchChoiceKeys() {}
