import { atom } from 'jotai'
import { MediaSection } from '../../draft/media/MediaSection'
import { canRequestAiVideoAtom, hasPhotosForAiVideoAtom } from '../aiVideoOffer'
import { galleryEventsAtom } from '../galleryEvents'
import { recoverLostUploadsAtom } from '../uploads/finishBatchAtom'

interface Adding {
  section: MediaSection
  /** "options" lists the ways to add media, "link" is the form for a link, and "library" has the project's media. */
  view: 'options' | 'link' | 'library'
}

/** The open view for adding media to a section. Null if none is open. */
export const addingAtom = atom<Adding | null>(null)

export const startAddingAtom = atom(null, (get, set, section: MediaSection) => {
  set(recoverLostUploadsAtom)
  if (section === MediaSection.Video && get(canRequestAiVideoAtom) && !get(hasPhotosForAiVideoAtom)) {
    set(galleryEventsAtom, { needMoreImages: true })
  }
  set(addingAtom, { section, view: 'options' })
})
