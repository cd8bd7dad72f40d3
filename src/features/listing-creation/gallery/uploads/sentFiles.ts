import type { LocalFile } from '@platform/LocalFile'
import { atom } from 'jotai'
import { type MediaSection, mediaFieldOf } from '../../draft/media/MediaSection'
import { draftFieldFamily } from '../../flow/draftAtoms'

/** A file from the phone's picker, which tells its size, too. */
export type PickedFile = LocalFile & { size?: number }

/** Something that was sent to a section, and what has become of it. */
export interface SentFile {
  section: MediaSection
  sortOrder: number
  /** Links have none. */
  file?: PickedFile | undefined
  /** Its answer was lost: the service may have taken it. */
  isLost?: boolean
  /** The medium that it is now. */
  mediaId?: number
  /** The media that the section had before it. */
  before: readonly number[]
}

export const sentFilesAtom = atom<readonly SentFile[]>([])

/** Once what has become of a file is known; without a change, nothing has. */
export const settleSentFileAtom = atom(null, (_get, set, sent: SentFile, change?: Partial<SentFile>) =>
  set(sentFilesAtom, files => files.flatMap(each => (each !== sent ? each : change ? { ...each, ...change } : [])))
)

/** Leaves out the files that the section has already, or that are on their way to it. */
export const dropSentFilesAtom = atom(null, (get, _set, section: MediaSection, files: readonly PickedFile[]) => {
  const ids = new Set(get(draftFieldFamily(mediaFieldOf[section]))?.map(({ id }) => id))
  const isThere = ({ mediaId, isLost }: SentFile) => (mediaId === undefined ? !isLost : ids.has(mediaId))
  const there = get(sentFilesAtom).filter(sent => sent.section === section && isThere(sent))
  return files.filter(({ name, size }) => !size || !there.some(({ file }) => file?.name === name && file.size === size))
})
