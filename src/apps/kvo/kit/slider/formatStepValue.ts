/** Ad credits are whole numbers, prime credits have decimals. */
export const formatStepValue = (value: number, adCreditsEnabled: boolean): string =>
  value.toFixed(adCreditsEnabled ? 0 : 2)
