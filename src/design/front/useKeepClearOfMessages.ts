import { type RefObject, useEffect, useState } from 'react'
import { useWindowDimensions, type View } from 'react-native'
import { useBottomElement, useLowerEdge } from './bottomElements'

/** How often the position is checked while a message is shown, in ms. */
const checkInterval = 200
/**
 * Height of the area at the top of the window, in points, that messages keep free for the screen's header. Messages may
 * cover views that start there.
 */
const headerHeight = 160

/**
 * Distance between messages and the window's lower edge on screens with a tab bar, in points. On other screens, the
 * distance is smaller.
 */
const defaultMessageBottom = 112

/**
 * Keeps messages from covering a view in scrolling content, such as a price. Pass `isCovered` while another screen
 * covers the view.
 */
export function useKeepClearOfMessages(view: RefObject<View | null>, isCovered = false) {
  const { height } = useWindowDimensions()
  const message = useLowerEdge('message')
  const [reach, setReach] = useState(0)
  useBottomElement('control', reach)
  useEffect(() => {
    if (message === 0 || isCovered) return
    const highest = height - message - defaultMessageBottom
    const measure = () =>
      view.current?.measureInWindow((_x, y, _width, ownHeight) => {
        const isInTheWay = y > headerHeight && y + ownHeight > highest
        setReach(isInTheWay ? Math.max(0, height - y) : 0)
      })
    measure()
    const timer = setInterval(measure, checkInterval)
    return () => {
      clearInterval(timer)
      setReach(0)
    }
  }, [message, isCovered, height, view])
}
