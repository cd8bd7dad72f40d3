import { useRef } from 'react'
import { Animated, type GestureResponderEvent, PanResponder } from 'react-native'

const CLOSEST = 3
const DOUBLE_TAP = 300
/** Maximum movement of a tap. */
const STILL = 8

const distance = ({ nativeEvent: { touches } }: GestureResponderEvent) => {
  const [one, other] = touches
  return one && other ? Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) : 0
}

/** Returns the handlers and transform to zoom with a double tap or two fingers, and to move with one. */
export function useZoom({ width, height }: { width: number; height: number }, onZoom: (isZoomed: boolean) => void) {
  const newest = useRef({ width, height, onZoom })
  newest.current = { width, height, onZoom }
  const zoom = useRef<ReturnType<typeof createZoom>>(undefined)
  zoom.current ??= createZoom(newest)
  return zoom.current
}

function createZoom(newest: { current: { width: number; height: number; onZoom: (isZoomed: boolean) => void } }) {
  const scale = new Animated.Value(1)
  const offset = new Animated.ValueXY()
  let now = { scale: 1, x: 0, y: 0 }
  let start = { ...now, fingers: 0 }
  let lastTap = 0

  /** Keeps the edges of the enlarged image outside those of the window. */
  const within = (value: number, size: number, factor: number) => {
    const most = (size * (factor - 1)) / 2
    return Math.max(-most, Math.min(most, value))
  }
  const place = (factor: number, x: number, y: number) => {
    const wasZoomed = now.scale > 1
    const { width, height, onZoom } = newest.current
    now = { scale: factor, x: within(x, width, factor), y: within(y, height, factor) }
    scale.setValue(now.scale)
    offset.setValue(now)
    if (wasZoomed !== factor > 1) onZoom(factor > 1)
  }

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: () => now.scale > 1,
    // Without zoom, a swipe turns the page.
    onPanResponderTerminationRequest: () => now.scale === 1,
    onPanResponderGrant: () => {
      start = { ...now, fingers: 0 }
    },
    onPanResponderMove(event, { dx, dy }) {
      const fingers = distance(event)
      if (fingers && !start.fingers) start = { ...now, fingers }
      else if (fingers) place(Math.max(1, Math.min(CLOSEST, (start.scale * fingers) / start.fingers)), now.x, now.y)
      else if (!start.fingers && now.scale > 1) place(now.scale, start.x + dx, start.y + dy)
    },
    onPanResponderRelease(_, { dx, dy }) {
      if (start.fingers || Math.hypot(dx, dy) > STILL) return
      const isSecond = Date.now() - lastTap < DOUBLE_TAP
      lastTap = isSecond ? 0 : Date.now()
      if (isSecond) place(now.scale > 1 ? 1 : CLOSEST, 0, 0)
    }
  })
  return {
    panHandlers,
    transform: [...offset.getTranslateTransform(), { scale }]
  }
}
