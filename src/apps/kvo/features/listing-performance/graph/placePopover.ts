const scaleValue = (value: number, min: number, max: number, newMin: number, newMax: number) =>
  ((value - min) * (newMax - newMin)) / (max - min) + 1.75 * newMin

/** Returns the left edge. The further right the finger is, the further left of it the popover is placed. */
export const placePopover = (x: number, containerWidth: number, screenWidth: number) =>
  x + scaleValue(x, 0, screenWidth, -10, -containerWidth)
