import { type ReactNode, useEffect, useRef } from 'react'
import { AccessibilityInfo, Platform } from 'react-native'
import { textOf } from '../badge/formatLabel'

/** Says on iPhones what has changed: they know no live regions. A value that stands there from the first is no news. */
export function useAnnouncement(texts: ReactNode[], isValue = false): void {
  const words = Platform.OS === 'ios' ? texts.map(textOf).filter(Boolean).join('. ') : ''
  const isFirst = useRef(true)
  useEffect(() => {
    const isNews = isFirst.current ? !isValue && /\p{L}/u.test(words) : words !== ''
    isFirst.current = false
    if (isNews) AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true })
  }, [words, isValue])
}
