import { atom } from 'jotai'
import { MediaSection, mediaFieldOf } from '../../draft/media/MediaSection'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { readMediaAgainActionAtom } from '../operations/mediaAtoms'
import { type SentFile, sentFilesAtom } from './sentFiles'
import type { MediaItem } from './uploadBatches'

export type FoundMedia = { readonly [S in MediaSection]?: readonly MediaItem[] }

const sections = Object.values(MediaSection)

/** Both are in the order in which they were added. Of fewer media nobody knows which of the files they are. */
function named(files: readonly SentFile[], section: MediaSection, media: readonly MediaItem[]): SentFile[] {
  const isLost = (file: SentFile) => file.section === section && file.isLost === true
  const lost = files.filter(isLost).sort((one, other) => one.sortOrder - other.sortOrder)
  const known = lost.length === media.length ? lost : []
  return [
    ...files.filter(file => !isLost(file)),
    ...known.map((file, index) => ({ ...file, isLost: false, mediaId: media[index]!.id }))
  ]
}

/** The service may have taken files although its answer was lost. Gives what the sections have gained by them. */
export const findLostUploadsAtom = atom(null, async (get, set): Promise<FoundMedia> => {
  const mediaOf = (section: MediaSection) => (get(draftFieldFamily(mediaFieldOf[section])) ?? []) as MediaItem[]
  const known = new Set(sections.flatMap(mediaOf).map(({ id }) => id))
  const { status } = await set(readMediaAgainActionAtom, undefined)
  if (status !== 'success') return {}
  const found: { [S in MediaSection]?: readonly MediaItem[] } = {}
  for (const section of new Set(get(sentFilesAtom).flatMap(file => (file.isLost ? file.section : [])))) {
    const media = mediaOf(section).filter(({ id }) => !known.has(id))
    found[section] = media
    set(sentFilesAtom, files => named(files, section, media))
  }
  return found
})
