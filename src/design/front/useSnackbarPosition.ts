import { type ReactNode, useContext, useState } from 'react'
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { useAnnouncement } from '../text/useAnnouncement'
import { useBottomElement, useLowerEdge } from './bottomElements'

const gap = 8

interface SnackbarPositionOptions {
  isShown: boolean
  /** Distance from the lower edge while nothing is in the way. */
  usual: number
  /** Whether the message stays until it is pressed. Other messages appear above it. */
  isNotice?: boolean
  /** The message's texts, which are announced on iPhones. Elsewhere, the view needs `aria-live`. */
  texts: ReactNode[]
}

/** Keeps a message clear of buttons. Pass `measure` to the message's view as `onLayout`. */
export function useSnackbarPosition({ isShown, usual, isNotice = false, texts }: SnackbarPositionOptions) {
  useAnnouncement(isShown ? texts : [])
  const window = useWindowDimensions()
  const top = useContext(SafeAreaInsetsContext)?.top ?? 0
  const controls = useLowerEdge('control')
  const notice = useLowerEdge('notice')
  const [measured, setMeasured] = useState(0)
  const height = isShown ? measured : 0

  const above = Math.max(controls, isNotice ? 0 : notice)
  const highest = window.height - top - height - gap
  const bottom = above > 0 ? Math.max(usual, Math.min(above + gap, highest)) : usual
  useBottomElement('message', height && height + gap)
  useBottomElement('notice', isNotice && height ? bottom + height : 0)
  return { bottom, measure: ({ nativeEvent }: LayoutChangeEvent) => setMeasured(nativeEvent.layout.height) }
}
