import type { MediaCover } from '@core/database/draftMedia'
import { atom } from 'jotai'
import { draftFieldFamily } from '../flow/draftAtoms'

/** Returns the cover's ID. After a new listing's first save, the cover is an empty array. */
const idOf = (cover: MediaCover | readonly [] | null) => (cover && 'id' in cover ? Number(cover.id) : undefined)

export const coverIdAtom = atom(get => idOf(get(draftFieldFamily('mediaCover'))))
