import { isRecent } from '@core/network/unconfirmedChanges'
import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import { pluralSuffix } from '@feature/listing-creation/gallery/pluralSuffix'
import { createAgentCheck } from '../../../../base/network/createAgentCheck'
import { getListingDetailsById } from '../../requests/listingRequests'
import { ListingActions } from '../../store/actions'
import type { Lcv3Store } from '../../store/Lcv3Store'
import type { Medium } from '../../store/ListingData'
import { mediaListOf } from '../../store/mediaOperations'
import { showErrorAlert, showSuccessAlert } from '../sections/alerts'
import { chooseCover } from './chooseCover'
import { enqueue } from './enqueue'
import type { NewMedium } from './formatFormData'
import { mediaOf } from './mediaLimits'

const names = {
  [MediaSection.Photo]: 'images',
  [MediaSection.Video]: 'videos',
  [MediaSection.VirtualTour]: 'virtual_tours',
  [MediaSection.FloorPlan]: 'floorplans'
} as const

export const showUploadSuccess = (section: MediaSection, files: number, store: Lcv3Store): void =>
  showSuccessAlert(store, `${names[section]}.upload_successful.${pluralSuffix(files)}`)

export function showMedium(section: MediaSection, item: Medium, store: Lcv3Store): void {
  store.listingDispatch({ type: ListingActions.AddMedia, payload: { section, item } })
  // Not awaited, so that the cover doesn't hold up the next photo.
  void chooseCover(store)
}

/** Uploads to a section that got no response and may still appear on the server. */
interface UnconfirmedUploads {
  items: readonly NewMedium[]
  found: number
  /** When the last of these uploads ended without a response. Unix time in ms. */
  at: number
}

const unconfirmedUploads = new WeakMap<Lcv3Store, { [S in MediaSection]?: UnconfirmedUploads }>()

const isSame = (one: NewMedium, other: NewMedium) => {
  if (one.embeddedHtml) return one.embeddedHtml === other.embeddedHtml
  const { name, size } = one.mediaFile ?? {}
  return Boolean(size) && name === other.mediaFile?.name && size === other.mediaFile?.size
}

export function recordUnconfirmedUpload(section: MediaSection, item: NewMedium, store: Lcv3Store): void {
  const { items = [], found = 0 } = unconfirmedUploads.get(store)?.[section] ?? {}
  const others = items.filter(each => !isSame(each, item))
  unconfirmedUploads.set(store, {
    ...unconfirmedUploads.get(store),
    [section]: { items: [...others, item], found, at: Date.now() }
  })
}

const countMissing = ({ items, found }: UnconfirmedUploads) => Math.max(0, items.length - found)

/** How many uploads to a section may still arrive on the server. */
export function countUnconfirmedUploads(section: MediaSection, store: Lcv3Store): number {
  const unconfirmed = unconfirmedUploads.get(store)?.[section]
  return unconfirmed ? countMissing(unconfirmed) : 0
}

/**
 * Looks for earlier uploads that reached the server although their response was lost, and adds them to the section.
 * Call this before uploading more files, and skip those for which the returned `isSent` is true, because they may
 * already be on the server. If only some uploads have arrived, we can't tell which, so no file is skipped.
 */
export async function findLateUploads(
  section: MediaSection,
  listingId: number,
  store: Lcv3Store,
  isSameAgent: () => boolean
) {
  const { items = [] } = unconfirmedUploads.get(store)?.[section] ?? {}
  const missing = countUnconfirmedUploads(section, store)
  const late = missing > 0 ? await adoptLostUploads(section, listingId, store, isSameAgent).catch(() => undefined) : []
  const isResendBlocked = !late || late.length >= missing
  return { late, isSent: (item: NewMedium) => isResendBlocked && items.some(each => isSame(each, item)) }
}

/** Adds media that the service has stored although its response was lost. */
export async function adoptLostUploads(
  section: MediaSection,
  listingId: number,
  store: Lcv3Store,
  isSameAgent: () => boolean
): Promise<Medium[]> {
  // The agent may have signed out while this request waited in the queue.
  if (!isSameAgent()) return []
  // Collect the IDs before the request, so that an item deleted meanwhile doesn't come back.
  const known = new Set(mediaOf(section, store).map(({ id }) => id))
  const { agentId, locale } = store.globals
  const { media } = await getListingDetailsById({ listingId, agentId, locale })
  if (!isSameAgent()) return []
  const lost = media?.[mediaListOf[section]]?.filter(({ id }) => !known.has(id)) ?? []
  const unconfirmed = unconfirmedUploads.get(store)?.[section]
  if (unconfirmed) {
    const now = { ...unconfirmed, found: unconfirmed.found + lost.length }
    const isOver = countMissing(now) === 0 || !isRecent(unconfirmed)
    unconfirmedUploads.set(store, { ...unconfirmedUploads.get(store), [section]: isOver ? undefined : now })
  }
  for (const item of lost) showMedium(section, item, store)
  return lost
}

/**
 * Tells the agent that `files` uploads are unconfirmed, with a button to check again. `hasOtherFailures` means that
 * other files of the batch have failed.
 */
export function showUnconfirmedUploads(
  section: MediaSection,
  listingId: number,
  files: number,
  store: Lcv3Store,
  hasOtherFailures: boolean
): void {
  const isSameAgent = createAgentCheck()
  async function checkAgain() {
    const lost = await enqueue(section, store, () => adoptLostUploads(section, listingId, store, isSameAgent)).catch(
      () => undefined
    )
    if (!isSameAgent()) return
    const missing = countUnconfirmedUploads(section, store)
    if (!lost || missing > 0) showUnconfirmedUploads(section, listingId, missing || files, store, hasOtherFailures)
    else if (lost.length >= files && !hasOtherFailures) showUploadSuccess(section, lost.length, store)
    else showErrorAlert(store, 'errors.could_not_upload.some', { autoHide: false })
  }
  const label = store.globals.formatMessage({ id: 'errors.uploads_unconfirmed.check' })
  showErrorAlert(store, 'errors.uploads_unconfirmed', {
    color: 'orange',
    headingId: 'errors.uploads_unconfirmed.heading',
    autoHide: false,
    ctas: [{ label, variant: 'secondary', onClick: () => void checkAgain() }]
  })
}
