/** What a field says. Nothing while it is empty. */
export const numberOf = (digits: string): number | null => (digits === '' ? null : Number(digits))
