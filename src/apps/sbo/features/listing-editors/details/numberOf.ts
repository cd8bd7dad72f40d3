/** Returns the number in a field, or null if the field is empty. */
export const numberOf = (digits: string): number | null => (digits === '' ? null : Number(digits))
