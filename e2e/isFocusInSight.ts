/** For the page: whether what has the focus can be seen there, with nothing over it. */
export function isFocusInSight() {
  const place = document.activeElement
  if (!place || place === document.body) return false
  const { left, right, top, bottom } = place.getBoundingClientRect()
  const seen = document.elementFromPoint((left + right) / 2, (top + bottom) / 2)
  return place.contains(seen)
}
