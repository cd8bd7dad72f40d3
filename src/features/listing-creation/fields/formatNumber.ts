const grouped = new Intl.NumberFormat('en', { maximumFractionDigits: 2 })

/**
 * 1234567.5 as 1,234,567.5, as in both languages of the app. A phone set to another region may use these signs the
 * other way round, and what the agent types would be read wrongly.
 */
export const formatNumber = (value: number | bigint): string => grouped.format(value)
