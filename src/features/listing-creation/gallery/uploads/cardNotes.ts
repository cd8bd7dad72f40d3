import { atom } from 'jotai'
import { type MediaSection, MediaStatus, mediaFieldOf } from '../../draft/media/MediaSection'
import { createAtomFamily } from '../../flow/createAtomFamily'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { uploadingItemsFamily } from './uploadBatches'

/** Result of the last upload, which stays visible on the section's card. */
export interface CardNote {
  hasFailed?: boolean
  added?: number
  captioned?: number
}

/** Identifies the state of a section's media. When this string changes, the card's note is out of date. */
const mediaStateFamily = createAtomFamily(section =>
  atom(get => {
    const media = get(draftFieldFamily(mediaFieldOf[section as MediaSection])) ?? []
    const suspended = media.filter(({ statusCode }) => statusCode === MediaStatus.Suspended)
    const ids = media.map(({ id }) => id).sort()
    return [ids, suspended.length, get(uploadingItemsFamily(section as MediaSection))].join()
  })
)

const notesAtom = atom<{ readonly [S in MediaSection]?: { note?: CardNote | undefined; mediaState: string } }>({})

/** Replaces the note on the section's card. Without `note`, removes it. */
export const setCardNoteAtom = atom(null, (get, set, section: MediaSection, note?: CardNote) =>
  set(notesAtom, notes => ({ ...notes, [section]: { note, mediaState: get(mediaStateFamily(section)) } }))
)

/** Result of the last upload, as shown on the section's card. Undefined once the section's media have changed. */
export const cardNoteFamily = createAtomFamily(section =>
  atom(get => {
    const entry = get(notesAtom)[section as MediaSection]
    return entry && entry.mediaState === get(mediaStateFamily(section)) ? entry.note : undefined
  })
)
