/** Maximum number of visible dots. With more pages, the row of dots scrolls. */
export const MAX_VISIBLE_DOTS = 7

export enum DotSize {
  Small = 4,
  Regular = 8
}

export enum DotType {
  Active,
  Inactive,
  Small
}

export interface DotState {
  key: number
  pageIndex: number
  type: DotType
  size: DotSize
}

/** Returns the type and size of each dot. Dots next to hidden ones are small. */
export function calculateDotStates(length: number, currentIndex: number): DotState[] {
  const isFullSize = (page: number) => {
    if (length <= MAX_VISIBLE_DOTS) return true
    if (currentIndex <= 2) return page < MAX_VISIBLE_DOTS - 1
    if (currentIndex >= length - 3) return page > length - MAX_VISIBLE_DOTS
    return Math.abs(page - currentIndex) <= 2
  }
  return Array.from({ length }, (_, page) => {
    const type = page === currentIndex ? DotType.Active : isFullSize(page) ? DotType.Inactive : DotType.Small
    return { key: page, pageIndex: page, type, size: type === DotType.Small ? DotSize.Small : DotSize.Regular }
  })
}
