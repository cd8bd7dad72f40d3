const grouped = new Intl.NumberFormat('en', { maximumFractionDigits: 2 })

/**
 * Formats 1234567.5 as "1,234,567.5", as usual in both languages of the app. Ignores the phone's region: it may swap
 * the separators, and then the app would misread the agent's input.
 */
export const formatNumber = (value: number | bigint): string => grouped.format(value)
