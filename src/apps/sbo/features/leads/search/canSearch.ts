/** Minimum length of the search text. Shorter texts would match almost everyone. */
const MIN_LENGTH = 3

export const canSearch = (text: string): boolean => text.trim().length >= MIN_LENGTH
