/** An element of the page, or of a phone's tree of views. */
export interface Layer {
  previousElementSibling: Layer | null
  parentElement: Layer | null
}

/** How many open sheets cover an element. */
const covers = new WeakMap<Layer, number>()

/** What stands below an element in the place where sheets are drawn: lower sheets, and the screens. */
function layersBelow(sheet: Layer): Layer[] {
  const below: Layer[] = []
  for (const layer of [sheet, sheet.parentElement]) {
    let element = layer?.previousElementSibling
    while (element) {
      below.push(element)
      element = element.previousElementSibling
    }
  }
  return below
}

/** Covers what lies below a sheet until the function that it gives is called. `set` hears of each element. */
export function coverBelow<L extends Layer>(sheet: L, set: (layer: L, isCovered: boolean) => void): () => void {
  const below = layersBelow(sheet)
  const change = (by: 1 | -1) => {
    for (const layer of below) {
      const count = (covers.get(layer) ?? 0) + by
      covers.set(layer, count)
      set(layer as L, count > 0)
    }
  }
  change(1)
  return () => change(-1)
}
