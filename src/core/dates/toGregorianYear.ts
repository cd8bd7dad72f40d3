/**
 * Converts Buddhist years, which Thai agents often enter, to Gregorian ones: 2564 is 2021. Other values stay as they
 * are.
 */
export const toGregorianYear = <Year>(year: Year): Year | number =>
  Number(year) >= 2393 && Number(year) <= 2593 ? Number(year) - 543 : year
