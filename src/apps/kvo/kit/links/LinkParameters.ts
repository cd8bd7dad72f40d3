/** Parameters of a link to a marketplace site. */
export type LinkParameters = Partial<Record<string, string>>

/** Splits a comma-separated parameter into its values. */
export const splitList = (value = ''): string[] => value.split(',').filter(Boolean)
