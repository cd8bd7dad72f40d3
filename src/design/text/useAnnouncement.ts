import { type ReactNode, useEffect, useRef } from 'react'
import { AccessibilityInfo, Platform } from 'react-native'
import { textOf } from '../badge/formatLabel'

/**
 * Announces changed texts on iPhones, which have no live regions. The initial text is announced, too, unless it is a
 * value.
 */
export function useAnnouncement(texts: ReactNode[], isValue = false): void {
  const words = Platform.OS === 'ios' ? texts.map(textOf).filter(Boolean).join('. ') : ''
  const isFirst = useRef(true)
  useEffect(() => {
    const isNews = isFirst.current ? !isValue && /\p{L}/u.test(words) : words !== ''
    isFirst.current = false
    if (isNews) AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true })
  }, [words, isValue])
}
