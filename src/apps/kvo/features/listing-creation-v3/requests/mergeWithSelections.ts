import { isLooselyEqual } from '@core/network/mergeChanges'
import { mergeWithLatest, type UnconfirmedSave } from '@core/network/unconfirmedSave'
import { isRecord } from '@platform/isRecord'
import type { ListingData } from '../store/ListingData'

type Options = readonly unknown[] | undefined

const keyOf = (option: unknown) => `option ${isRecord(option) ? (option.code ?? option.id) : option}`

const byKey = (options: Options): Record<string, true> =>
  Object.fromEntries((options ?? []).map(option => [keyOf(option), true]))

/**
 * Like `mergeWithLatest`, but merges lists of selected options, such as features, one by one. Merged as a whole, a list
 * that the agent has changed would lack what was selected in another editor.
 */
export function mergeWithSelections(
  read: ListingData,
  edited: ListingData,
  newest: ListingData,
  unconfirmed: readonly Pick<UnconfirmedSave<unknown, ListingData>, 'read' | 'typed'>[] = []
): ListingData {
  const merged = mergeWithLatest(read, edited, newest, unconfirmed)

  function mergeList<L extends Options>(listOf: (listing: ListingData) => L): L {
    const keysOf = (listing: ListingData) => byKey(listOf(listing))
    const saves = unconfirmed.map(save => ({ read: keysOf(save.read), typed: keysOf(save.typed) }))
    const selected = mergeWithLatest(keysOf(read), keysOf(edited), keysOf(newest), saves)
    if (isLooselyEqual(selected, keysOf(merged))) return listOf(merged)
    const own = keysOf(edited)
    const others = (listOf(newest) ?? []).filter(option => !own[keyOf(option)])
    return [...(listOf(edited) ?? []), ...others].filter(option => selected[keyOf(option)]) as unknown as L
  }

  return {
    ...merged,
    propertyUnit: {
      ...merged.propertyUnit,
      features: mergeList(({ propertyUnit }) => propertyUnit.features),
      propertyUses: mergeList(({ propertyUnit }) => propertyUnit.propertyUses)
    },
    media: {
      ...merged.media,
      propertyFloorplans: mergeList(({ media }) => media.propertyFloorplans),
      excluded: mergeList(({ media }) => media.excluded)
    }
  }
}
