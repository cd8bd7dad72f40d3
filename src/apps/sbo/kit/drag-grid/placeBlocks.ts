export interface Place {
  x: number
  y: number
  width: number
  height: number
}

interface Grid {
  /** Width of the whole grid. */
  width: number
  count: number
  itemsPerRow: number
  /** Height of a block divided by its width. */
  blockAspectRatio: number
  /** Whether the first block fills a row of its own at the top. */
  withCover: boolean
  /** How much narrower a block is than its column. Used on small phones. */
  gap: number
}

/** Returns the position of each block and the total height. */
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

/**
 * Returns the index of the position nearest to the dragged block, or the block's own index if none is within
 * `maxDistance`.
 */
export function findClosest(places: readonly Place[], active: number, at: Pick<Place, 'x' | 'y'>, maxDistance: number) {
  const dragged = { ...places[active]!, ...at }
  let closest = active
  let best = distance(dragged, places[active]!)
  places.forEach((place, index) => {
    const blockDistance = distance(dragged, place)
    if (index === active || blockDistance >= best || blockDistance >= maxDistance) return
    closest = index
    best = blockDistance
  })
  return closest
}
