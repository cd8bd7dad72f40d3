import { isRecord } from '@platform/network/isRecord'

/** Properties that are always sent completely, because their parts depend on each other. */
const undivided = ['listingType', 'lister', 'locationLevels']

/**
 * Returns the parts of a payload that differ from at least one earlier payload. Leaves out unchanged parts, because
 * they may have been changed elsewhere since.
 */
export function changesOf<T>(payload: T, earlier: readonly unknown[], name = ''): T | undefined {
  const text = JSON.stringify(payload)
  if (earlier.every(each => JSON.stringify(each) === text)) return undefined
  if (!isRecord(payload) || undivided.includes(name) || !earlier.every(isRecord)) return payload
  const members = Object.entries(payload).map(([member, value]) => {
    const before = earlier.map(each => each[member])
    return [member, changesOf(value, before, member)]
  })
  return Object.fromEntries(members.filter(([, value]) => value !== undefined))
}
