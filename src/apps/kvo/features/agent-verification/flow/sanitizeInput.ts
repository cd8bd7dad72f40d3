/** Returns the first digits of a typed or pasted text. */
export const sanitizeInput = (text: string, maximum = 5): string => text.replace(/\D/g, '').slice(0, maximum)
