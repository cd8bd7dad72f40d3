import { mergeSelection } from '@core/network/mergeSelection'
import { mergeWithLatest, type UnconfirmedSave } from '@core/network/unconfirmedSave'
import type { ListingData } from '../store/ListingData'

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
  const mergeList = <L extends readonly unknown[] | undefined>(listOf: (listing: ListingData) => L) =>
    mergeSelection(listOf, merged, read, edited, newest, unconfirmed)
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
