import { type RefObject, useEffect, useState } from 'react'
import { useWindowDimensions, type View } from 'react-native'
import { useAtLowerEdge, useLowerEdge } from './lowerEdge'

/** Often enough for whoever scrolls while a message is shown. */
const pause = 200
/** Further up, a message above it would cover the head of the screen. */
const headHeight = 160

/** Keeps messages off something that scrolls, such as a price. */
export function useKeptInSight(view: RefObject<View | null>) {
  const { height } = useWindowDimensions()
  const hasMessage = useLowerEdge('message') > 0
  const [reach, setReach] = useState(0)
  useAtLowerEdge('control', reach)
  useEffect(() => {
    if (!hasMessage) return
    const measure = () =>
      view.current?.measureInWindow((_x, y) => setReach(y > headHeight ? Math.max(0, height - y) : 0))
    measure()
    const timer = setInterval(measure, pause)
    return () => {
      clearInterval(timer)
      setReach(0)
    }
  }, [hasMessage, height, view])
}
