interface Options {
  /** Allows letters after the digits, such as "1.2b", and compares the numbers between the dots as text. */
  lexicographical?: boolean
  /** Pads the shorter version with zeros. */
  zeroExtend?: boolean
}

/** Returns 1 if `left` is higher, -1 if it is lower, 0 if they are equal, and NaN if either is invalid. */
export function versionCompare(left: string, right: string, options: Options = {}): number {
  const { lexicographical = false, zeroExtend = false } = options
  const valid = lexicographical ? /^\d+[a-z]*$/i : /^\d+$/
  const [ours, others] = [left.split('.'), right.split('.')]
  if (![...ours, ...others].every(part => valid.test(part))) return Number.NaN

  const length = Math.max(ours.length, others.length)
  for (let place = 0; place < length; place++) {
    const [one, other] = [ours, others].map(parts => parts[place] ?? (zeroExtend ? '0' : undefined))
    if (one === undefined) return -1
    if (other === undefined) return 1
    const [a, b] = lexicographical ? [one, other] : [Number(one), Number(other)]
    if (a !== b) return a > b ? 1 : -1
  }
  return 0
}
