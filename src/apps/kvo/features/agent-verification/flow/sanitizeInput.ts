/** The first digits of what was typed or pasted. */
export const sanitizeInput = (text: string, maximum = 5): string => text.replace(/\D/g, '').slice(0, maximum)
