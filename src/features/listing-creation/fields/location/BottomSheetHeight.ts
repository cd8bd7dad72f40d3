/** Gives the height of a sheet by the number of its options. */
export const BottomSheetHeight =
  (itemHeight: number, maximum: number, extra = 0) =>
  (count: number): number =>
    Math.min(count * itemHeight + extra, maximum)
