/** Keyboards write apostrophes in several ways; the service knows one. */
export const replaceQuotes = (text: string): string => text.replace(/[‘’`]/g, "'")
