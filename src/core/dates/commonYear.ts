/** Thai agents often write the Buddhist year: 2564 is 2021. Whatever can be none stays as it is. */
export const commonYear = (year: number): number => (year >= 2393 && year <= 2593 ? year - 543 : year)
