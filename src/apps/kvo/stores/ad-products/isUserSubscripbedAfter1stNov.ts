import { readDate } from '@core/dates/readDate'
import { COUNTRY, Countries } from '../../base/constants/build'
import type { FeatureFlags } from '../../base/constants/features'

const changeover = Date.parse('2024-10-31T00:00:00.000Z')

/** Whether the agent has one of the subscription packages sold in Malaysia since November 2024. */
export function isUserSubscripbedAfter1stNov<T>(
  subscription: { date?: string | null } | null | undefined,
  flags: FeatureFlags | null | undefined,
  excluded: readonly T[],
  value: T
): boolean {
  const subscribed = readDate(subscription?.date)
  if (COUNTRY !== Countries.My || !subscribed) return false
  return !!flags?.['corvadis-crosslisting'] && !excluded.includes(value) && subscribed.valueOf() > changeover
}
