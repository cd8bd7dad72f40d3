import { atom } from 'jotai'
import { MediaSection, mediaFieldOf } from '../../draft/media/MediaSection'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { readMediaAgainActionAtom } from '../operations/mediaAtoms'
import type { MediaItem } from './uploadBatches'

const areThereAtom = atom(false)

/**
 * The service may have taken files although its answer was lost. Gives those that a section has gained by them; if the
 * connection is still gone, `findLateAtom` looks again.
 */
export const findLostUploadsAtom = atom(null, async (get, set, section: MediaSection): Promise<MediaItem[]> => {
  const mediaAtom = draftFieldFamily(mediaFieldOf[section])
  const known = new Set(get(mediaAtom)?.map(({ id }) => id))
  const { status } = await set(readMediaAgainActionAtom, undefined)
  set(areThereAtom, status !== 'success')
  return status === 'success' ? (get(mediaAtom) ?? []).filter(({ id }) => !known.has(id)) : []
})

/** Before the agent adds the same files once more. */
export const findLateAtom = atom(null, async (get, set) => {
  if (get(areThereAtom)) await set(findLostUploadsAtom, MediaSection.Photo)
})
