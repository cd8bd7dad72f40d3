import { atom } from 'jotai'
import type { MediaSection } from '../../draft/media/MediaSection'
import { findLateAtom } from '../uploads/findLostUploadsAtom'

interface Adding {
  section: MediaSection
  /** The ways to add media, the form for a link, or the pictures of the project. */
  view: 'ways' | 'link' | 'library'
}

/** What is open for adding media to a section. */
export const addingAtom = atom<Adding | null>(null)

export const startAddingAtom = atom(null, (_get, set, section: MediaSection) => {
  set(findLateAtom)
  set(addingAtom, { section, view: 'ways' })
})
