import { atom } from 'jotai'
import { type MediaSection, MediaStatus, mediaFieldOf } from '../../draft/media/MediaSection'
import { atomOfEach } from '../../flow/atomOfEach'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { uploadingItemsFamily } from './uploadBatches'

/** Result of the last upload, which the section's card keeps showing. */
export interface CardNote {
  hasFailed?: boolean
  added?: number
  named?: number
}

/** The state for which a note is valid: the section's media, suspended ones and uploads under way. */
const momentFamily = atomOfEach(section =>
  atom(get => {
    const media = get(draftFieldFamily(mediaFieldOf[section as MediaSection])) ?? []
    const suspended = media.filter(({ statusCode }) => statusCode === MediaStatus.Suspended)
    const ids = media.map(({ id }) => id).sort()
    return [ids, suspended.length, get(uploadingItemsFamily(section as MediaSection))].join()
  })
)

const notesAtom = atom<{ readonly [S in MediaSection]?: { note: CardNote; moment: string } }>({})

export const noteOnCardAtom = atom(null, (get, set, section: MediaSection, note: CardNote) =>
  set(notesAtom, notes => ({ ...notes, [section]: { note, moment: get(momentFamily(section)) } }))
)

/** The section's note, until its media change. */
export const cardNoteFamily = atomOfEach(section =>
  atom(get => {
    const kept = get(notesAtom)[section as MediaSection]
    return kept && kept.moment === get(momentFamily(section)) ? kept.note : undefined
  })
)
