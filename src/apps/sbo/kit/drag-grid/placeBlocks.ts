export interface Place {
  x: number
  y: number
  width: number
  height: number
}

interface Grid {
  /** Of the whole grid. */
  width: number
  count: number
  itemsPerRow: number
  /** A block's height by its width. */
  blockAspectRatio: number
  /** The first block is as wide as the grid, above the others. */
  withCover: boolean
  /** On small phones blocks are a little narrower than their column. */
  gap: number
}

/** Where each block lies, and how high they are together. */
export function placeBlocks({ width, count, itemsPerRow, blockAspectRatio, withCover, gap }: Grid) {
  const column = width / itemsPerRow
  const block = { width: column - gap, height: column * blockAspectRatio }
  const cover = withCover ? { width, height: width * blockAspectRatio } : undefined
  const top = cover?.height ?? 0
  const places = Array.from({ length: count }, (_, index): Place => {
    if (cover && index === 0) return { x: 0, y: 0, ...cover }
    const position = cover ? index - 1 : index
    const row = Math.floor(position / itemsPerRow)
    return { x: (position % itemsPerRow) * block.width, y: top + row * block.height, ...block }
  })
  const rows = Math.ceil((cover ? count - 1 : count) / itemsPerRow)
  return { places, block, height: top + rows * block.height }
}

const middle = ({ x, y, width, height }: Place) => [x + width / 2, y + height / 2] as const

const distance = (one: Place, other: Place) => {
  const [[x, y], [otherX, otherY]] = [middle(one), middle(other)]
  return Math.hypot(x - otherX, y - otherY)
}

/** The block nearest to the lifted one: itself, unless another is nearer than its own place and than a block's width. */
export function findClosest(places: readonly Place[], active: number, at: Pick<Place, 'x' | 'y'>, reach: number) {
  const lifted = { ...places[active]!, ...at }
  let closest = active
  let best = distance(lifted, places[active]!)
  places.forEach((place, index) => {
    const far = distance(lifted, place)
    if (index === active || far >= best || far >= reach) return
    closest = index
    best = far
  })
  return closest
}
