/** Parses "1,500.50" as 1500: ignores separators and a fraction of one or two digits. */
export const wholeNumber = (text: string): number =>
  Number.parseInt(text.replace(/[.,]\d{1,2}$/, '').replace(/[.,]/g, ''), 10)
