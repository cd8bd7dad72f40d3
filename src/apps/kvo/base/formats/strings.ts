type Missing = null | undefined

/** Capitalises the first letter, and leaves all other letters unchanged. */
export const capitalize = <T extends string | Missing>(text: T): T | string =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : text

export const capitalizeEveryWord = (text: string): string => text.replace(/\b[a-z]/g, letter => letter.toUpperCase())

export const capitalizeFirstLetter = (text: string | Missing): string | null =>
  text ? text.charAt(0).toUpperCase() + text.slice(1).toLowerCase() : null

export const capitalizeFirstLetterEveryWord = (text: string | Missing): string =>
  (text ?? '')
    .split(' ')
    .map(word => capitalizeFirstLetter(word) ?? '')
    .join(' ')

export const removeDot = (text: string): string => text.replaceAll('.', '')

export const removeProtocolFromUrl = (url: string): string => url.replace(/^(?:https?:)?\/\//, '')

/** Removes HTML tags, except those with attributes. */
export const removeTags = (text: string): string => text.replace(/<\/?[a-z]+>/gi, '')

export const renderBracketParsedText = (text: string): string => text.replace(/<\/?b>/gi, '')

const replaceAtArray = <T>(list: readonly T[], position: number, replacement: T): T[] => [
  ...list.slice(0, position),
  replacement,
  ...list.slice(position + 1)
]

const replaceAtString = (text: string, position: number, replacement: string): string =>
  text.slice(0, position) + replacement + text.slice(position + replacement.length)

/** Replaces the item at an index of an array, or overwrites the characters of a string from that index on. */
export function replaceAt(target: string, position: number, replacement: string): string
export function replaceAt<T>(target: readonly T[], position: number, replacement: T): T[]
export function replaceAt(target: string | readonly unknown[], position: number, replacement: unknown) {
  return typeof target === 'string'
    ? replaceAtString(target, position, String(replacement))
    : replaceAtArray(target, position, replacement)
}

/** Converts words in capitals to title case, such as "QUEEN'S ROAD". Leaves "3BHK" and other single letters unchanged. */
export const toTitleCase = (text: string | Missing): string =>
  (text ?? '')
    .replace(/\b[A-Z]{2,}(?:\s+[A-Z]{2,})*\b/g, words => capitalizeEveryWord(words.toLowerCase()))
    .replace(/([a-z]['’])S\b/g, '$1s')

// Keep `&amp;` first, so that text that was escaped twice is fully unescaped.
const entities = [
  ['&amp;', '&'],
  ['&quot;', '"'],
  ['&apos;', "'"],
  ['&#39;', "'"],
  ['&lt;', '<'],
  ['&gt;', '>'],
  ['&#x2F;', '/'],
  ['&#8211;', '\u2013']
] as const

export const unescapeHtml = (text: string): string =>
  entities.reduce((plain, [entity, character]) => plain.replaceAll(entity, character), text)
