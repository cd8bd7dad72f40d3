import { createContext, type RefObject } from 'react'
import type { FlatList } from 'react-native'

/** The list in which a grid lies. It scrolls while a tile is dragged to its edge. */
// biome-ignore lint/suspicious/noExplicitAny: whatever its rows are
export const ScrollParent = createContext<RefObject<FlatList<any> | null> | undefined>(undefined)
