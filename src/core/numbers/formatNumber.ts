// Create the formatter only once, since every `toLocaleString` looks up the language again, and lists contain hundreds
// of numbers.
const { format } = new Intl.NumberFormat()

/** Formats a number in the phone's language, such as 1,234. */
export const formatNumber = (amount: number): string => format(amount)
