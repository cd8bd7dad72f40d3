/** Of "1,500.50" it is 1500: separators of thousands go, and so does a fraction of one or two digits. */
export const wholeNumber = (text: string): number =>
  Number.parseInt(text.replace(/[.,]\d{1,2}$/, '').replace(/[.,]/g, ''), 10)
