import { type RefObject, useEffect, useState } from 'react'
import { useWindowDimensions, type View } from 'react-native'
import { useAtLowerEdge, useLowerEdge } from './lowerEdge'

/** Often enough for whoever scrolls while a message is shown. */
const pause = 200
/** Further up, a message above it would cover the head of the screen. */
const headHeight = 160

/** Messages stand no further up than this while nothing is in their way: above a bar of tabs. */
const usualPlace = 112

/** Keeps messages off something that scrolls, such as a price. Not while another screen `isCovered` it. */
export function useKeptInSight(view: RefObject<View | null>, isCovered = false) {
  const { height } = useWindowDimensions()
  const message = useLowerEdge('message')
  const [reach, setReach] = useState(0)
  useAtLowerEdge('control', reach)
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
