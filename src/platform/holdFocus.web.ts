import { coverBelow } from './coverBelow'

/**
 * Brings the focus into a sheet, and keeps it from what the sheet covers until the function that it gives is
 * called. Messages and menus above the sheet can be reached.
 */
export function holdFocus(view: unknown): () => void {
  const sheet = view as HTMLElement
  const before = document.activeElement as HTMLElement | null
  const uncover = coverBelow(sheet as Element, (element, isCovered) => {
    ;(element as HTMLElement).inert = isCovered
  })
  // A field in it may have the focus already.
  if (!sheet.contains(document.activeElement)) sheet.focus({ preventScroll: true })
  return () => {
    uncover()
    const isElsewhere = document.activeElement !== document.body && !sheet.contains(document.activeElement)
    if (!isElsewhere) before?.focus({ preventScroll: true })
  }
}
