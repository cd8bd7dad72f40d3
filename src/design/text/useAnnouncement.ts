import { type ReactNode, useEffect, useRef } from 'react'
import { AccessibilityInfo, Platform } from 'react-native'
import { textOf } from '../badge/formatLabel'

/**
 * Announces changed texts on iPhones, which have no live regions. Unless `isValue` is true, the initial text is
 * announced, too.
 */
export function useAnnouncement(texts: ReactNode[], isValue = false): void {
  const text = Platform.OS === 'ios' ? texts.map(textOf).filter(Boolean).join('. ') : ''
  const isFirst = useRef(true)
  useEffect(() => {
    const shouldAnnounce = isFirst.current ? !isValue && /\p{L}/u.test(text) : text !== ''
    isFirst.current = false
    if (shouldAnnounce) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })
  }, [text, isValue])
}
