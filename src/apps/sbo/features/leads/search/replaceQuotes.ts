/** Replaces all kinds of apostrophes with the one that the service uses. */
export const replaceQuotes = (text: string): string => text.replace(/[‘’`]/g, "'")
