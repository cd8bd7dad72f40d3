export interface YearsView {
  /** "decade" begins with a round year. */
  yearsMode?: string
  yearsNumber?: number
}

const YEARS_SHOWN = 12

/** The years of the page on which a year stands, or of a page further on. */
export function yearsAround(year: number, { yearsMode, yearsNumber = YEARS_SHOWN }: YearsView, pages = 0) {
  const before = yearsMode === 'decade' ? year % 10 : Math.floor(yearsNumber / 2)
  const first = year - before + pages * yearsNumber
  return Array.from({ length: yearsNumber }, (_, index) => first + index)
}
