/** Thai agents often write the Buddhist year: 2564 is 2021. Whatever can be none stays as it is. */
export const commonYear = <Year>(year: Year): Year | number =>
  Number(year) >= 2393 && Number(year) <= 2593 ? Number(year) - 543 : year
