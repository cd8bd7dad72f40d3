/** Ends the key of a text that has a form of its own for one. */
export const formOf = (count: number) => (count > 1 ? 'plural' : 'singular')
