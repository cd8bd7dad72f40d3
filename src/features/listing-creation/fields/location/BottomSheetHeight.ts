/** Creates a function that calculates a bottom sheet's height from the number of its options. */
export const BottomSheetHeight =
  (itemHeight: number, maximum: number, extra = 0) =>
  (count: number): number =>
    Math.min(count * itemHeight + extra, maximum)
