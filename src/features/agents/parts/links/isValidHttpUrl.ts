/** Letters and digits of all scripts, because Thai sites have Thai page names. */
const name = '\\p{L}\\p{M}\\p{Nd}'
const webAddress = new RegExp(
  [
    '^https?://',
    '(?:(?:[a-z0-9](?:[a-z0-9-]*[a-z0-9])?\\.)+[a-z]{2,}|[0-9]{1,3}(?:\\.[0-9]{1,3}){3})',
    '(?::[0-9]+)?',
    `(?:/[-${name}%_.~+@,:]*)*`,
    `(?:\\?[;&${name}%_.~+=-]*)?`,
    `(?:#[-${name}_]*)?$`
  ].join(''),
  'iu'
)

/** Whether the text is a valid URL. An empty text is valid, too, and means that there is no link. */
export function isValidHttpUrl(text: string): boolean {
  const url = text.trim()
  return url === '' || webAddress.test(url)
}
