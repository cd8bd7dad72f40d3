import { atom } from 'jotai'
import type { MediaMenuAction } from '../views/types'

/** What the menu of one medium offers, while it is open. */
export const menuActionsAtom = atom<readonly MediaMenuAction[]>([])
