function partsOf(text: string) {
  const words = text.toLowerCase().match(/\d[\w/-]*|[\p{L}\p{M}]+/gu) ?? []
  const isNumber = (word: string) => /^\d/.test(word)
  return { numbers: words.filter(isNumber), name: words.filter(word => !isNumber(word)).join(' ') }
}

/** Whether buyers can read an address in one of the texts, wherever its number stands: "12, Elm Walk", "Elm Walk 12". */
export function isAddressIn(texts: readonly (string | null | undefined)[], address: string): boolean {
  const wanted = partsOf(address)
  return texts.some(text => {
    const { numbers, name } = partsOf(text ?? '')
    return name.includes(wanted.name) && wanted.numbers.every(number => numbers.includes(number))
  })
}
