import { isRecord } from '@platform/network/isRecord'
import { isLooselyEqual } from './mergeChanges'
import { mergeWithLatest, type UnconfirmedSave } from './unconfirmedSave'

type Options = readonly unknown[] | undefined

const keyOf = (option: unknown) => `option ${isRecord(option) ? (option.code ?? option.id) : option}`

const byKey = (options: Options): Record<string, true> =>
  Object.fromEntries((options ?? []).map(option => [keyOf(option), true]))

/**
 * Merges a list of selected options, such as features, one by one. `mergeWithLatest` has merged the list as a whole in
 * `merged`, so if the agent has changed the list, `merged` lacks what was selected in another editor.
 */
export function mergeSelection<T, L extends Options>(
  select: (record: T) => L,
  merged: T,
  read: T,
  edited: T,
  newest: T,
  unconfirmed: readonly Pick<UnconfirmedSave<unknown, T>, 'read' | 'typed'>[] = []
): L {
  const keysOf = (record: T) => byKey(select(record))
  const saves = unconfirmed.map(save => ({ read: keysOf(save.read), typed: keysOf(save.typed) }))
  const selected = mergeWithLatest(keysOf(read), keysOf(edited), keysOf(newest), saves)
  if (isLooselyEqual(selected, keysOf(merged))) return select(merged)
  const own = keysOf(edited)
  const others = (select(newest) ?? []).filter(option => !own[keyOf(option)])
  return [...(select(edited) ?? []), ...others].filter(option => selected[keyOf(option)]) as unknown as L
}
