import type { LocalFile } from '@platform/LocalFile'
import { atom } from 'jotai'
import { type MediaSection, mediaFieldOf } from '../../draft/media/MediaSection'
import { draftFieldFamily } from '../../flow/draftAtoms'

/** A file from the phone's picker, which also returns the size. */
export type PickedFile = LocalFile & { size?: number }

/** A file or link that the agent has added to a section, with the state of its upload. */
export interface SentFile {
  section: MediaSection
  sortOrder: number
  /** The sent file. Missing for links. */
  file?: PickedFile | undefined
  /** Whether the response was lost. The service may have accepted the file. */
  isLost?: boolean
  /** Missing until the upload has succeeded. */
  mediaId?: number
  /** IDs of media that were in the section before this upload. The search for lost uploads ignores them. */
  before: readonly number[]
}

export const sentFilesAtom = atom<readonly SentFile[]>([])

/**
 * Updates a sent file once its outcome is known. Without `change`, the upload has failed, and the file is removed from
 * the list.
 */
export const updateSentFileAtom = atom(null, (_get, set, sent: SentFile, change?: Partial<SentFile>) =>
  set(sentFilesAtom, files => files.flatMap(each => (each !== sent ? each : change ? { ...each, ...change } : [])))
)

/** Filters out files that the section already has, or that are being uploaded. */
export const withoutSentFilesAtom = atom(null, (get, _set, section: MediaSection, files: readonly PickedFile[]) => {
  const ids = new Set(get(draftFieldFamily(mediaFieldOf[section]))?.map(({ id }) => id))
  const isUploaded = ({ mediaId, isLost }: SentFile) => (mediaId === undefined ? !isLost : ids.has(mediaId))
  const uploaded = get(sentFilesAtom).filter(sent => sent.section === section && isUploaded(sent))
  return files.filter(
    ({ name, size }) => !size || !uploaded.some(({ file }) => file?.name === name && file.size === size)
  )
})
