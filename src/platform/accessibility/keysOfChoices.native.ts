/** Nothing to do: phones handle keys on radios, tabs, checkboxes and switches themselves. */
export function watchChoiceKeys() {}
