/** Decodes the HTML entities that occur in URLs. */
const decodeEntities = (attribute: string) =>
  attribute
    .trim()
    .replace(/&quot;|&#0*34;/g, '"')
    .replace(/&#0*39;/g, "'")
    .replace(/&(?:amp|#0*38);/g, '&')

/** Returns the value of the first listed attribute that the element has. */
function attributeOf(code: string, element: string, ...names: string[]): string | undefined {
  const tag = code.match(new RegExp(`<${element}\\s[^>]*`, 'i'))?.[0] ?? ''
  for (const name of names) {
    const value = tag.match(new RegExp(`\\s${name}\\s*=\\s*(?:"([^"]*)"|'([^']*)')`, 'i'))
    if (value) return decodeEntities(value[1] ?? value[2] ?? '')
  }
  return undefined
}

/** Returns the URL in the iframe of an embed code. */
export const getIframeUrl = (code: string) => attributeOf(code, 'iframe', 'src')

/** Returns the URL of the video from the blockquote of an embed code. */
export const getBlockQuoteUrl = (code: string) => attributeOf(code, 'blockquote', 'cite', 'data-instgrm-permalink')
