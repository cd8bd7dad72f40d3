import { createContext, type RefObject } from 'react'
import type { Animated, ScrollView } from 'react-native'
import { useRequiredContext } from './useRequiredContext'

export interface MediaScreenScroll {
  scrollRef: RefObject<ScrollView | null>
  /** Follows the vertical offset of the scroll view. */
  scrollValue: Animated.Value
}

export const mediaScrollContext = createContext<MediaScreenScroll | undefined>(undefined)

export const useMediaScreenScroll = () =>
  useRequiredContext(mediaScrollContext, 'useMediaScreenScroll must be used within a mediaScrollContext.Provider.')
