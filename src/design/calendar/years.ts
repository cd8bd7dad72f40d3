export interface YearsView {
  /** "decade" starts each page with a round year. */
  yearsMode?: string
  yearsNumber?: number
}

const YEARS_SHOWN = 12

/** Returns the years on the page with the given year, or on a page further on. */
export function yearsAround(year: number, { yearsMode, yearsNumber = YEARS_SHOWN }: YearsView, pages = 0) {
  const before = yearsMode === 'decade' ? year % 10 : Math.floor(yearsNumber / 2)
  const first = year - before + pages * yearsNumber
  return Array.from({ length: yearsNumber }, (_, index) => first + index)
}
