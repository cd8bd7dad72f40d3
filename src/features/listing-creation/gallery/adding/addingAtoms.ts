import { atom } from 'jotai'
import { MediaSection } from '../../draft/media/MediaSection'
import { canRequestAiVideoAtom, hasPhotosForAiVideoAtom } from '../aiVideoOffer'
import { galleryEventsAtom } from '../galleryEvents'
import { findLateAtom } from '../uploads/finishBatchAtom'

interface Adding {
  section: MediaSection
  /** The ways to add media, the form for a link, or the project's media. */
  view: 'ways' | 'link' | 'library'
}

/** The open view for adding media to a section. Null if there is none. */
export const addingAtom = atom<Adding | null>(null)

export const startAddingAtom = atom(null, (get, set, section: MediaSection) => {
  set(findLateAtom)
  if (section === MediaSection.Video && get(canRequestAiVideoAtom) && !get(hasPhotosForAiVideoAtom)) {
    set(galleryEventsAtom, { needMoreImages: true })
  }
  set(addingAtom, { section, view: 'ways' })
})
