/** With commas between groups of three digits. Nothing for no value; what is no number stays as it is. */
const numberWithCommas = (value?: number | string | null): string =>
  String(value ?? '').replace(/^-?\d+/, whole => whole.replace(/\B(?=(\d{3})+$)/g, ','))

export const NumberFormatter = {
  numberWithCommas,
  /** A price without its currency and its cents. */
  priceFormatter: (price?: number | null): string => numberWithCommas(price && Math.round(price))
}
