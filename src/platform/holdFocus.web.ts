/** How many open sheets cover an element. */
const covers = new WeakMap<HTMLElement, number>()

function cover(element: HTMLElement, change: 1 | -1) {
  const count = (covers.get(element) ?? 0) + change
  covers.set(element, count)
  element.inert = count > 0
}

/** What stands below an element in the place where sheets are drawn: lower sheets, and the screens. */
function elementsBelow(sheet: HTMLElement): HTMLElement[] {
  const below: HTMLElement[] = []
  for (const layer of [sheet, sheet.parentElement]) {
    let element = layer?.previousElementSibling
    while (element) {
      below.push(element as HTMLElement)
      element = element.previousElementSibling
    }
  }
  return below
}

/**
 * Brings the focus into a sheet, and keeps it from what the sheet covers until the function that it gives is
 * called. Messages and menus above the sheet can be reached.
 */
export function holdFocus(view: unknown): () => void {
  const sheet = view as HTMLElement
  const before = document.activeElement as HTMLElement | null
  const below = elementsBelow(sheet)
  for (const element of below) cover(element, 1)
  // A field in it may have the focus already.
  if (!sheet.contains(document.activeElement)) sheet.focus({ preventScroll: true })
  return () => {
    for (const element of below) cover(element, -1)
    const isElsewhere = document.activeElement !== document.body && !sheet.contains(document.activeElement)
    if (!isElsewhere) before?.focus({ preventScroll: true })
  }
}
