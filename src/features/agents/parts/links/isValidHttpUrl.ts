/** Thai sites name their pages in Thai. */
const letter = 'a-z\\u00a1-\\uffff'
const webAddress = new RegExp(
  [
    '^https?://',
    '(?:(?:[a-z0-9](?:[a-z0-9-]*[a-z0-9])?\\.)+[a-z]{2,}|[0-9]{1,3}(?:\\.[0-9]{1,3}){3})',
    '(?::[0-9]+)?',
    `(?:/[-${letter}0-9%_.~+@,:]*)*`,
    `(?:\\?[;&${letter}0-9%_.~+=-]*)?`,
    `(?:#[-${letter}0-9_]*)?$`
  ].join(''),
  'i'
)

/** An empty text is valid, too: it says that there is no link. */
export function isValidHttpUrl(text: string): boolean {
  const address = text.trim()
  return address === '' || webAddress.test(address)
}
