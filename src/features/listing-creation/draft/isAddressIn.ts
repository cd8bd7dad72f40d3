const isNumber = (word = '') => /^\d/.test(word)
const wordsOf = (text: string) => text.toLowerCase().match(/\d[\w/-]*|[\p{L}\p{M}]+/gu) ?? []

/**
 * Whether buyers can read an address in one of the texts, on whichever side its number stands: "12, Elm Walk", "Elm Walk,
 * No. 12". Further away, a number is that of something else.
 */
export function isAddressIn(texts: readonly (string | null | undefined)[], address: string): boolean {
  const words = wordsOf(address)
  const number = isNumber(words[0]) ? words.shift() : isNumber(words.at(-1)) ? words.pop() : undefined
  // Thai words are not set apart.
  const street = `\\S*${words.join(' ')}\\S*`
  const named = new RegExp(number ? ` ${number} (\\S+ )?${street} | ${street} (\\S+ )?${number} ` : street)
  return texts.some(text => named.test(` ${wordsOf(text ?? '').join(' ')} `))
}
