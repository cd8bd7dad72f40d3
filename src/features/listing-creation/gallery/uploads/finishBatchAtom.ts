import type { ImageItem, VideoItem } from '@core/database/draftMedia'
import { atom } from 'jotai'
import { MediaSection, MediaStatus } from '../../draft/media/MediaSection'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { ListingCreationFeatureKey, listingCreationEntitlementsAtom } from '../../posting/rights/rightsAtoms'
import { coverIdAtom } from '../coverIdAtom'
import { recordFailedUploadAtom } from '../galleryEvents'
import { tellFailureAtom } from '../notices'
import { setCoverImageActionAtom } from '../operations/mediaAtoms'
import { noteOnCardAtom } from './cardNotes'
import { findLostUploadsAtom } from './findLostUploadsAtom'
import { tagPhotosAtom } from './tagPhotosAtom'
import { type UploadBatchState, uploadingItemsFamily } from './uploadBatches'

/** A listing without a cover gets one: its first active photo, or a film where the agent's package allows that. */
const chooseCoverAtom = atom(null, async (get, set, section: MediaSection) => {
  if (get(coverIdAtom) !== undefined) return
  const photos = get(draftFieldFamily('mediaListing')) ?? []
  let candidates: readonly (ImageItem | VideoItem)[] = []
  if (section === MediaSection.Photo) candidates = photos
  else if (section === MediaSection.Video) {
    const isAllowed = get(listingCreationEntitlementsAtom)?.features?.[ListingCreationFeatureKey.CoverVideo]
    const hasPhotos = photos.length > 0 || get(uploadingItemsFamily(MediaSection.Photo)) > 0
    if (isAllowed && !hasPhotos) candidates = get(draftFieldFamily('mediaListingVideos')) ?? []
  }
  const first = candidates.find(({ statusCode }) => statusCode === MediaStatus.Active)
  if (first) await set(setCoverImageActionAtom, { mediaId: first.id })
})

/** What follows when nothing of a section is under way any more. */
export const finishBatchAtom = atom(null, async (_get, set, batch: UploadBatchState) => {
  const { mediaSection } = batch
  const found = batch.hasLostAnswers ? await set(findLostUploadsAtom, mediaSection) : []
  const uploadedFiles = [...batch.uploadedFiles, ...found]
  const failedCount = batch.failedCount - found.length
  const hasAny = uploadedFiles.length > 0
  if (failedCount > 0) {
    set(recordFailedUploadAtom, mediaSection)
    set(tellFailureAtom, hasAny ? 'errors_could_not_upload_some' : 'errors_could_not_upload')
  }
  if (!hasAny) {
    set(noteOnCardAtom, mediaSection, { hasFailed: true })
    return
  }
  await set(chooseCoverAtom, mediaSection)
  if (mediaSection === MediaSection.Photo) await set(tagPhotosAtom, uploadedFiles)
})
