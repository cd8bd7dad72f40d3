import { isLooselyEqual } from '@core/network/mergeChanges'
import { mergeWithLatest, type UnconfirmedSave } from '@core/network/unconfirmedSave'
import { isRecord } from '@platform/isRecord'
import type { ListingData } from '../store/ListingData'

type Options = readonly unknown[] | undefined

const keyOf = (option: unknown) => `option ${isRecord(option) ? (option.code ?? option.id) : option}`

const byKey = (options: Options): Record<string, true> =>
  Object.fromEntries((options ?? []).map(option => [keyOf(option), true]))

/**
 * Merges a list of selected options, such as features, one by one. `mergeWithLatest` has merged the list as a whole in
 * `merged`, so if the agent has changed the list, `merged` lacks what was selected in another editor.
 */
export function mergeSelection<L extends Options>(
  select: (listing: ListingData) => L,
  merged: ListingData,
  read: ListingData,
  edited: ListingData,
  newest: ListingData,
  unconfirmed: readonly Pick<UnconfirmedSave<unknown, ListingData>, 'read' | 'typed'>[] = []
): L {
  const keysOf = (listing: ListingData) => byKey(select(listing))
  const saves = unconfirmed.map(save => ({ read: keysOf(save.read), typed: keysOf(save.typed) }))
  const selected = mergeWithLatest(keysOf(read), keysOf(edited), keysOf(newest), saves)
  if (isLooselyEqual(selected, keysOf(merged))) return select(merged)
  const own = keysOf(edited)
  const others = (select(newest) ?? []).filter(option => !own[keyOf(option)])
  return [...(select(edited) ?? []), ...others].filter(option => selected[keyOf(option)]) as unknown as L
}
