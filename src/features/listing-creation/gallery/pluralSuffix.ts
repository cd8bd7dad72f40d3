/** Returns the suffix for text keys with a singular and a plural form. */
export const pluralSuffix = (count: number) => (count > 1 ? 'plural' : 'singular')
