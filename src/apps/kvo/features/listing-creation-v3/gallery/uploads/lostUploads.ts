import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import { formOf } from '@feature/listing-creation/gallery/formOf'
import { getListingDetailsById } from '../../requests/listingRequests'
import { ListingActions } from '../../store/actions'
import type { Lcv3Store } from '../../store/Lcv3Store'
import type { Medium } from '../../store/ListingData'
import { mediaListOf } from '../../store/mediaOperations'
import { tellFailure, tellSuccess } from '../sections/alerts'
import { chooseCover } from './chooseCover'
import { mediaOf } from './mediaLimits'
import { sameAgent } from './sameAgent'

const names = {
  [MediaSection.Photo]: 'images',
  [MediaSection.Video]: 'videos',
  [MediaSection.VirtualTour]: 'virtual_tours',
  [MediaSection.FloorPlan]: 'floorplans'
} as const

export const tellOfUploads = (section: MediaSection, files: number, store: Lcv3Store): void =>
  tellSuccess(store, `${names[section]}.upload_successful.${formOf(files)}`)

export async function showMedium(section: MediaSection, item: Medium, store: Lcv3Store): Promise<void> {
  store.listingDispatch({ type: ListingActions.AddMedia, payload: { section, item } })
  await chooseCover(store)
}

const queues = new WeakMap<Lcv3Store, { [S in MediaSection]?: Promise<unknown> }>()

/**
 * Each section has one upload under way at a time. So the places follow each other, and what the service has and the
 * store has not can only be what was sent last.
 */
export function inTurn<T>(section: MediaSection, store: Lcv3Store, run: () => Promise<T>): Promise<T> {
  const running = Promise.resolve(queues.get(store)?.[section]).then(run)
  queues.set(store, { ...queues.get(store), [section]: running.catch(() => undefined) })
  return running
}

/** Takes over media of a section that the service has taken, although its answer was lost. */
export async function takeLost(section: MediaSection, listingId: number, store: Lcv3Store): Promise<Medium[]> {
  // What is deleted while this is read does not come back.
  const known = new Set(mediaOf(section, store).map(({ id }) => id))
  const { agentId, locale } = store.globals
  const { media } = await getListingDetailsById({ listingId, agentId, locale })
  const lost = media?.[mediaListOf[section]]?.filter(({ id }) => !known.has(id)) ?? []
  for (const item of lost) await showMedium(section, item, store)
  return lost
}

/** For when that could not be found out either, of so many files. */
export function tellOfDoubt(section: MediaSection, listingId: number, files: number, store: Lcv3Store): void {
  const isSameAgent = sameAgent(store)
  async function lookAgain() {
    const lost = await inTurn(section, store, () => takeLost(section, listingId, store)).catch(() => undefined)
    if (!isSameAgent()) return
    if (!lost) tellOfDoubt(section, listingId, files, store)
    else if (lost.length >= files) tellOfUploads(section, lost.length, store)
    else tellFailure(store, 'errors.could_not_upload.some', { autoHide: false })
  }
  const label = store.globals.formatMessage({ id: 'errors.uploads_unconfirmed.check' })
  tellFailure(store, 'errors.uploads_unconfirmed', {
    color: 'orange',
    headingId: 'errors.uploads_unconfirmed.heading',
    autoHide: false,
    ctas: [{ label, variant: 'secondary', onClick: () => void lookAgain() }]
  })
}
