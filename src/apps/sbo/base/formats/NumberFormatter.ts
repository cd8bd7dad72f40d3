/** Adds commas between thousands. Returns an empty string without a value, and other texts unchanged. */
const numberWithCommas = (value?: number | string | null): string =>
  String(value ?? '').replace(/^-?\d+/, whole => whole.replace(/\B(?=(\d{3})+$)/g, ','))

export const NumberFormatter = {
  numberWithCommas,
  /** Returns a price without currency and cents. */
  priceFormatter: (price?: number | null): string => numberWithCommas(price && Math.round(price))
}
