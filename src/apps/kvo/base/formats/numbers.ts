/** Adds thousands separators to whole numbers, but not to decimals. */
const separateThousands = (text: string): string =>
  text.replace(/(\.?)(\d+)/g, (run, point: string) => (point ? run : run.replace(/\B(?=(?:\d{3})+$)/g, ',')))

export const numberWithCommas = (value: number | string | null | undefined): string =>
  separateThousands(String(value ?? ''))

/** Adds thousands separators to typed text. Returns an empty string for numbers: use `numberWithCommas` for those. */
export const numberSeparatorFormatter = (value: unknown): string =>
  typeof value === 'string' ? separateThousands(value) : ''

/** Formats a number, or a numeric string that may already have separators, with at most three decimals. */
export function numberSeparatorFormatterV2(value: number | string | null | undefined): string {
  if (value === null || value === undefined) return ''
  const number = typeof value === 'number' ? value : Number(String(value).replaceAll(',', ''))
  return Number.isNaN(number) ? '' : number.toLocaleString('en-US')
}

/** Parses the number at the start of a string, and rounds it to two decimals. */
export const strip = (value: unknown): number => Math.round(Number.parseFloat(String(value)) * 100) / 100

/** Replaces the first number in a text, including its thousands separators. */
export const replaceNumbers = (text: string, replacement: number | string): string =>
  text.replace(/\d+(?:,\d+)*/, () => String(replacement))
