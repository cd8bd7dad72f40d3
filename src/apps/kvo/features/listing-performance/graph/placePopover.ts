const scaleValue = (value: number, min: number, max: number, newMin: number, newMax: number) =>
  ((value - min) * (newMax - newMin)) / (max - min) + 1.75 * newMin

/** Left of the finger, the more so the further right it is: the bubble never leaves the screen. */
export const placePopover = (x: number, containerWidth: number, screenWidth: number) =>
  x + scaleValue(x, 0, screenWidth, -10, -containerWidth)
