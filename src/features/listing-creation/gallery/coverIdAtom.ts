import type { MediaCover } from '@core/database/draftMedia'
import { atom } from 'jotai'
import { draftFieldFamily } from '../flow/draftAtoms'

/** A listing that was just saved for the first time has an empty list here. */
const idOf = (cover: MediaCover | readonly [] | null) => (cover && 'id' in cover ? Number(cover.id) : undefined)

/** The medium that is the listing's cover, by its id. */
export const coverIdAtom = atom(get => idOf(get(draftFieldFamily('mediaCover'))))
