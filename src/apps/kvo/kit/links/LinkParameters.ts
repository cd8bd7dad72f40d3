/** What a link to a marketplace site asks for. */
export type LinkParameters = Partial<Record<string, string>>

/** The values of a parameter that lists them with commas. */
export const listed = (value = ''): string[] => value.split(',').filter(Boolean)
