import { reportUnexpected } from '@core/results/ObservableUseCase'
import { type PickOptions, photoLibrary } from '@platform/photoLibrary'
import { atom } from 'jotai'
import { MediaSection } from '../../draft/media/MediaSection'
import type { TextKey } from '../../texts/useTexts'
import { freePlacesFamily } from '../freePlaces'
import { tellAtom, tellFailureAtom } from '../notices'
import { addMediaAtom } from '../uploads/addMediaAtom'
import { findLateAtom } from '../uploads/finishBatchAtom'
import { dropSentFilesAtom, type PickedFile } from '../uploads/sentFiles'
import { checkFiles } from './checkFiles'

function complaintOf(
  files: number,
  leftOut: number,
  { tooLarge, ofOtherKind }: ReturnType<typeof checkFiles>['refused']
) {
  const refused = tooLarge + ofOtherKind
  if (refused > 0 && files > 0) return 'errors_some_files_not_supported'
  if (refused > 0) return tooLarge > 0 ? 'errors_file_size_exceeded' : 'errors_file_type_not_supported'
  return leftOut > 0 ? 'errors_too_many_files' : undefined
}

interface Choice extends PickOptions {
  kind: 'image' | 'video'
  /** Thumbnails are checked by MIME type, whatever their file name. */
  isThumbnail?: boolean
  /** Message if the phone can't provide the files, for example photos that are still in the cloud. */
  failure: TextKey
}

/** Lets the agent pick files from the phone, and reports those that can't be used. Call this right after a press. */
export const pickFilesAtom = atom(
  null,
  async (_get, set, { kind, isThumbnail, failure, ...options }: Choice): Promise<PickedFile[]> => {
    const picked = await photoLibrary.pick({ mediaTypes: [`${kind}s`], ...options }).catch(reportUnexpected)
    if (!picked) {
      set(tellFailureAtom, failure)
      return []
    }
    const { files, refused } = checkFiles(kind, picked.media, isThumbnail)
    const complaint = complaintOf(files.length, picked.leftOut, refused)
    if (complaint) set(tellFailureAtom, complaint)
    return files
  }
)

/** Adds photos, floor plans or videos from the phone, up to the section's limit. */
export const addFromPhoneAtom = atom(null, async (get, set, section: MediaSection) => {
  const kind = section === MediaSection.Video ? 'video' : 'image'
  const limit = get(freePlacesFamily(section))
  const picked = await set(pickFilesAtom, { kind, limit, failure: 'errors_could_not_pick_files' })
  await set(findLateAtom)
  const files = set(dropSentFilesAtom, section, picked)
  if (picked.length > 0 && files.length === 0) set(tellAtom, 'gallery_files_there_already')
  await set(
    addMediaAtom,
    section,
    files.map(mediaFile => ({ mediaFile }))
  )
})
