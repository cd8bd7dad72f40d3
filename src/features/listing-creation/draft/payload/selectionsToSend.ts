import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { isLooselyEqual } from '@core/network/mergeChanges'
import { mergeSelection } from '@core/network/mergeSelection'
import type { Answers } from '../readListing'
import type { EarlierDraft } from './PayloadSource'

/** Fields with a list of selected codes, which is always sent whole. */
const selections = [
  'unitDetailsFeatures',
  'unitDetailsFurnishingDetails',
  'unitDetailsPropertyUse',
  'propertyFacilities'
] as const

/** Questions whose answers clear selections, or decide which options apply. */
const questions = [
  'projectCategoryTypeCode',
  'projectId',
  'propertyName',
  'propertySubType',
  'listingTypeCode',
  'unitDetailsRentalType'
] as const

/**
 * Returns the selections that the agent has changed, merged with what was selected in other editors since. `newest` has
 * the listing's data on the server.
 */
export function selectionsToSend(
  draft: ListingCreationEntity,
  earlier: readonly EarlierDraft[],
  newest: Answers
): Partial<ListingCreationEntity> {
  const isChanged = (field: keyof ListingCreationEntity) =>
    earlier.some(each => !isLooselyEqual(each.draft[field], draft[field]))
  const [known, ...unconfirmed] = earlier.map(each => each.draft)
  // Options selected elsewhere may not apply to another home or offer.
  if (!known || questions.some(isChanged)) return {}
  const saves = unconfirmed.map(typed => ({ read: known, typed }))
  return Object.fromEntries(
    selections.filter(isChanged).map(field => {
      const codesIn = (answers: Answers) => answers[field]?.split(',')
      const codes = mergeSelection(codesIn, draft, known, draft, newest, saves)
      return [field, codes?.join(',') || null]
    })
  )
}
