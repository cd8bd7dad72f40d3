import { coverBelow } from './coverBelow'

/**
 * Moves the focus into a sheet, and traps it there until the returned function is called. Messages and menus above the
 * sheet stay reachable.
 */
export function trapFocus(view: unknown): () => void {
  const sheet = view as HTMLElement
  const previousFocus = document.activeElement as HTMLElement | null
  const uncover = coverBelow(sheet as Element, (element, isCovered) => {
    ;(element as HTMLElement).inert = isCovered
  })
  // A field in the sheet may already have the focus.
  if (!sheet.contains(document.activeElement)) sheet.focus({ preventScroll: true })
  return () => {
    uncover()
    const hasFocusMoved = document.activeElement !== document.body && !sheet.contains(document.activeElement)
    if (!hasFocusMoved) previousFocus?.focus({ preventScroll: true })
  }
}
