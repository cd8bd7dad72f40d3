import type { FormatMessage } from '../../../base/contexts/useLocalize'

const day = 86_400

const units = [
  ['year', 365 * day],
  ['month', 30 * day],
  ['day', day],
  ['hour', 3600],
  ['minute', 60],
  ['second', 1]
] as const

const secondsSince = (time: number) => Math.floor(Date.now() / 1000 - time)

/** Formats how long ago a time was. `time` is Unix time in seconds. */
export function convertRepostUnitTime(time: number, formatMessage: FormatMessage): string {
  const elapsed = secondsSince(time)
  const unit = units.find(([, length]) => elapsed >= length)
  if (!unit) return formatMessage({ id: 'common.now' })
  const [name, length] = unit
  const count = Math.floor(elapsed / length)
  return formatMessage({ id: count === 1 ? `${name}_ago` : `${name}s_ago` }, { time: count })
}

/** Returns whether a time is at least a week ago, and therefore highlighted. `time` is Unix time in seconds. */
export const textShouldBeHighlighted = (time: number): boolean => Date.now() / 1000 - time >= 7 * day
