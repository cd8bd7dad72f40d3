import { isRecord } from '@platform/isRecord'

/** Their parts say something together only. */
const undivided = ['listingType', 'lister', 'locationLevels']

/** What a payload says otherwise than any of these earlier ones. The rest may have been changed elsewhere since. */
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
