import { insightFields } from '@core/database/insightHome'
import { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { atom } from 'jotai'
import { isUploadingAtom } from '../gallery/uploads/uploadBatches'
import { draftFieldFamily, listingAtom } from './draftAtoms'

/** The draft as it was opened, or as the server last accepted it. */
export const savedListingAtom = atom<ListingCreationEntity | undefined>(undefined)

/**
 * Whether a failed save may have reached the server. If so, the server may have changes that the agent has undone
 * since.
 */
export const isSaveUnconfirmedAtom = atom(false)

/**
 * Fields to ignore when looking for unsaved changes: those that the agent doesn't enter, and media, which are uploaded
 * immediately.
 */
const ignoredFields =
  /^(id|listing(Id|Version|EditPermissions)|statusCode|postedOnBrands|media.*|visible.*|.*Attempts|attemptsMade|loadPriceInsightCount|updatedPriceWithInsights|.*(Locale|Brand)|pendingFetchLicense|listerType)$/
const enteredFields = Object.keys(ListingCreationEntity.blank).filter(
  field => !ignoredFields.test(field) && !(insightFields as readonly string[]).includes(field)
) as (keyof ListingCreationEntity)[]

/** Converts an empty string to null, so that a field that was filled in and cleared again counts as unchanged. */
const withoutEmptyText = (value: unknown) => (value === '' ? null : value)

/** Whether the agent can leave the editor without losing anything. Await `flushEditsAtom` before reading this. */
export const isSavedAtom = atom(get => {
  if (get(isUploadingAtom) || get(isSaveUnconfirmedAtom)) return false
  const draft = get(listingAtom)
  const saved = get(savedListingAtom)
  return (
    !draft || !saved || enteredFields.every(field => withoutEmptyText(draft[field]) === withoutEmptyText(saved[field]))
  )
})

/** Whether the agent has entered another licence for the lister, and the public register hasn't verified it yet. */
export const isNewLicenseUnverifiedAtom = atom(
  get =>
    Boolean(get(draftFieldFamily('pendingFetchLicense'))) &&
    get(draftFieldFamily('listerLicense')) !== get(savedListingAtom)?.listerLicense
)

const isFilledIn = (text: string | null) => Boolean(text?.trim())

/** Whether the draft can be saved. The server requires a headline and a description. */
export const isSaveEnabledAtom = atom(
  get =>
    isFilledIn(get(draftFieldFamily('primaryHeadlineText'))) &&
    isFilledIn(get(draftFieldFamily('primaryDescriptionText')))
)
