export interface YearsView {
  /** "decade" makes each page of years start with a round year, such as 2020. */
  yearsMode?: string
  yearsNumber?: number
}

const YEARS_SHOWN = 12

/** Returns the years on the page that contains the given year, or on the page that is `pages` pages later. */
export function yearsAround(year: number, { yearsMode, yearsNumber = YEARS_SHOWN }: YearsView, pages = 0) {
  const before = yearsMode === 'decade' ? year % 10 : Math.floor(yearsNumber / 2)
  const first = year - before + pages * yearsNumber
  return Array.from({ length: yearsNumber }, (_, index) => first + index)
}
