/** Runs in the page. Returns whether the focused element is visible, with nothing over it. */
export function isFocusVisible() {
  const place = document.activeElement
  if (!place || place === document.body) return false
  const { left, right, top, bottom } = place.getBoundingClientRect()
  const seen = document.elementFromPoint((left + right) / 2, (top + bottom) / 2)
  return place.contains(seen)
}
