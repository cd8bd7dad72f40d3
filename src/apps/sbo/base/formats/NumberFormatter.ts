/** Adds thousands separators to a number. Returns other text unchanged, and an empty string for a missing value. */
const numberWithCommas = (value?: number | string | null): string =>
  String(value ?? '').replace(/^-?\d+/, whole => whole.replace(/\B(?=(\d{3})+$)/g, ','))

export const NumberFormatter = {
  numberWithCommas,
  /** Formats a price without the currency, rounded to a whole number. */
  priceFormatter: (price?: number | null): string => numberWithCommas(price && Math.round(price))
}
