import { insightFields } from '@core/database/insightHome'
import { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { atom } from 'jotai'
import { isUploadingAtom } from '../gallery/uploads/uploadBatches'
import { draftFieldFamily, listingAtom } from './draftAtoms'

/** The draft as the flow opened it, or as the server accepted it last. */
export const savedListingAtom = atom<ListingCreationEntity | undefined>(undefined)

/** The last save had no clear answer: the server may have what the agent has taken back since. */
export const isSaveInDoubtAtom = atom(false)

/** What the agent never entered, and pictures, which are sent at once. */
const others =
  /^(id|listing(Id|Version|EditPermissions)|statusCode|postedOnBrands|media.*|visible.*|.*Attempts|attemptsMade|loadPriceInsightCount|updatedPriceWithInsights|.*(Locale|Brand)|pendingFetchLicense|listerType)$/
const entered = Object.keys(ListingCreationEntity.blank).filter(
  field => !others.test(field) && !(insightFields as readonly string[]).includes(field)
) as (keyof ListingCreationEntity)[]

/** What was typed and taken away again is as good as never typed. */
const said = (value: unknown) => (value === '' ? null : value)

/** Whether leaving the flow would lose something. Await `settleEditsAtom` before you ask. */
export const isSavedAtom = atom(get => {
  if (get(isUploadingAtom) || get(isSaveInDoubtAtom)) return false
  const draft = get(listingAtom)
  const saved = get(savedListingAtom)
  return !draft || !saved || entered.every(field => said(draft[field]) === said(saved[field]))
})

const isFilledIn = (text: string | null) => Boolean(text?.trim())

/** Whether the draft can be sent: the server takes none without a headline and a description. */
export const isSaveEnabledAtom = atom(
  get =>
    isFilledIn(get(draftFieldFamily('primaryHeadlineText'))) &&
    isFilledIn(get(draftFieldFamily('primaryDescriptionText')))
)
