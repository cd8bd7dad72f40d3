/** Less would find almost everybody. */
const LEAST_LETTERS = 3

export const canSearch = (text: string): boolean => text.trim().length >= LEAST_LETTERS
