/** Markup writes some characters of an address in another way. */
const plain = (attribute: string) =>
  attribute
    .trim()
    .replace(/&quot;|&#0*34;/g, '"')
    .replace(/&#0*39;/g, "'")
    .replace(/&(?:amp|#0*38);/g, '&')

/** The address in the first of these attributes that an element of this kind has. */
function attributeOf(code: string, element: string, ...names: string[]): string | undefined {
  const tag = code.match(new RegExp(`<${element}\\s[^>]*`, 'i'))?.[0] ?? ''
  for (const name of names) {
    const value = tag.match(new RegExp(`\\s${name}\\s*=\\s*(?:"([^"]*)"|'([^']*)')`, 'i'))
    if (value) return plain(value[1] ?? value[2] ?? '')
  }
  return undefined
}

/** What the iframe of an embed code shows. */
export const getIframeUrl = (code: string) => attributeOf(code, 'iframe', 'src')

/** The film that the blockquote of an embed code is about. */
export const getBlockQuoteUrl = (code: string) => attributeOf(code, 'blockquote', 'cite', 'data-instgrm-permalink')
