// Made once: each `toLocaleString` looks the language up anew, and lists have hundreds of numbers.
const { format } = new Intl.NumberFormat()

/** As the phone's language writes numbers: 1,234. */
export const formatNumber = (amount: number): string => format(amount)
