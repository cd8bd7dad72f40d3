const isNumber = (word = '') => /^\d/.test(word)
const wordsOf = (text: string) => text.toLowerCase().match(/\d[\w/-]*|[\p{L}\p{M}]+/gu) ?? []

/**
 * Returns whether one of the texts contains the address, with the number before or after the street: "12, Elm Walk",
 * "Elm Walk, No. 12". Ignores numbers that are further away from the street.
 */
export function isAddressIn(texts: readonly (string | null | undefined)[], address: string): boolean {
  const words = wordsOf(address)
  const number = isNumber(words[0]) ? words.shift() : isNumber(words.at(-1)) ? words.pop() : undefined
  // Allow other characters right before and after the street, because Thai has no spaces between words.
  const street = `\\S*${words.join(' ')}\\S*`
  const pattern = new RegExp(number ? ` ${number} (\\S+ )?${street} | ${street} (\\S+ )?${number} ` : street)
  return texts.some(text => pattern.test(` ${wordsOf(text ?? '').join(' ')} `))
}
