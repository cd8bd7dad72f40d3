const scaleValue = (value: number, min: number, max: number, newMin: number, newMax: number) =>
  ((value - min) * (newMax - newMin)) / (max - min) + 1.75 * newMin

/** Returns the popover's left edge. Near the right side of the screen, the popover is to the left of the finger. */
export const placePopover = (x: number, containerWidth: number, screenWidth: number) =>
  x + scaleValue(x, 0, screenWidth, -10, -containerWidth)
