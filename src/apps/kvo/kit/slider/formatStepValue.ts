/** Formats ad credits as whole numbers, and prime credits with decimals. */
export const formatStepValue = (value: number, adCreditsEnabled: boolean): string =>
  value.toFixed(adCreditsEnabled ? 0 : 2)
