/** An element of the page, or a native view on phones. */
export interface Layer {
  previousElementSibling: Layer | null
  parentElement: Layer | null
}

/** Number of open sheets that cover an element. */
const covers = new WeakMap<Layer, number>()

/** Returns the elements that a sheet covers: the sheets below it, and the screens. */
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

/** Marks everything below a sheet as covered until the returned function is called. Calls `set` for each element. */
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
