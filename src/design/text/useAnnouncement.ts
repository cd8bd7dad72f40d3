import { type ReactNode, useEffect, useRef } from 'react'
import { AccessibilityInfo, Platform } from 'react-native'
import { textOf } from '../badge/formatLabel'

/** Says on iPhones what has changed: they know no live regions. */
export function useAnnouncement(texts: ReactNode[]): void {
  const words = Platform.OS === 'ios' ? texts.map(textOf).filter(Boolean).join('. ') : ''
  const isFirst = useRef(true)
  useEffect(() => {
    // A mere figure that stands there from the first is no news.
    const isNews = isFirst.current ? /\p{L}/u.test(words) : words !== ''
    isFirst.current = false
    if (isNews) AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true })
  }, [words])
}
