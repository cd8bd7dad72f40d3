import { atom } from 'jotai'
import type { MediaMenuAction } from '../views/types'

/** Actions in the open menu of a media item. Empty while the menu is closed. */
export const menuActionsAtom = atom<readonly MediaMenuAction[]>([])
