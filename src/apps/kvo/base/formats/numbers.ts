/** Separates the thousands of whole numbers; decimals stay as they are. */
const separateThousands = (text: string): string =>
  text.replace(/(\.?)(\d+)/g, (run, point: string) => (point ? run : run.replace(/\B(?=(?:\d{3})+$)/g, ',')))

export const numberWithCommas = (value: number | string | null | undefined): string =>
  separateThousands(String(value ?? ''))

/** For typed text. A number gives an empty text: show those with `numberWithCommas`. */
export const numberSeparatorFormatter = (value: unknown): string =>
  typeof value === 'string' ? separateThousands(value) : ''

/** Reads a number that may have separators already, and gives it at most three decimals. */
export function numberSeparatorFormatterV2(value: number | string | null | undefined): string {
  if (value === null || value === undefined) return ''
  const number = typeof value === 'number' ? value : Number(String(value).replaceAll(',', ''))
  return Number.isNaN(number) ? '' : number.toLocaleString('en-US')
}

/** The number that a text begins with, to two decimals. */
export const strip = (value: unknown): number => Math.round(Number.parseFloat(String(value)) * 100) / 100

/** Puts the replacement in the place of the first number in a text, thousands separators included. */
export const replaceNumbers = (text: string, replacement: number | string): string =>
  text.replace(/\d+(?:,\d+)*/, () => String(replacement))
