import { type RefObject, useEffect, useState } from 'react'
import { useWindowDimensions, type View } from 'react-native'
import { useBottomElement, useLowerEdge } from './bottomElements'

/** How often the position is checked while a message is shown, in ms. */
const pause = 200
/** Closer to the top, a message above the view would cover the screen's header. */
const headHeight = 160

/** Highest usual position of messages, above a tab bar. */
const usualPlace = 112

/**
 * Keeps messages from covering a scrolling view, such as a price. Pass `isCovered` while another screen covers the
 * view.
 */
export function useKeepClearOfMessages(view: RefObject<View | null>, isCovered = false) {
  const { height } = useWindowDimensions()
  const message = useLowerEdge('message')
  const [reach, setReach] = useState(0)
  useBottomElement('control', reach)
  useEffect(() => {
    if (message === 0 || isCovered) return
    const highest = height - message - usualPlace
    const measure = () =>
      view.current?.measureInWindow((_x, y, _width, ownHeight) => {
        const isInTheWay = y > headHeight && y + ownHeight > highest
        setReach(isInTheWay ? Math.max(0, height - y) : 0)
      })
    measure()
    const timer = setInterval(measure, pause)
    return () => {
      clearInterval(timer)
      setReach(0)
    }
  }, [message, isCovered, height, view])
}
