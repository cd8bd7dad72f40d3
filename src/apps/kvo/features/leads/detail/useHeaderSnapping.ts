import { type RefObject, useEffect } from 'react'
import { type NativeScrollEvent, Platform, type ScrollView } from 'react-native'
import { useValue } from '../../../base/hooks/useValue'

interface State {
  offset: number
  isTouching: boolean
  timer?: ReturnType<typeof setTimeout>
}

/** Time without scroll events after which scrolling counts as finished, in ms. */
const SCROLL_END_DELAY = 120

/**
 * Fully expands or collapses the header when scrolling stops. Only needed in browsers, because native scroll views can
 * snap.
 */
export function useHeaderSnapping(view: RefObject<ScrollView | null>, headerHeight: number) {
  const state = useValue<State>({ offset: 0, isTouching: false })
  useEffect(() => () => clearTimeout(state.timer), [state])
  if (Platform.OS !== 'web') return { touches: {}, onScroll: undefined }

  const scheduleSnap = () => {
    clearTimeout(state.timer)
    state.timer = setTimeout(() => {
      const { offset, isTouching } = state
      if (isTouching || offset <= 0 || offset >= headerHeight) return
      view.current?.scrollTo({ y: offset < headerHeight / 2 ? 0 : headerHeight, animated: true })
    }, SCROLL_END_DELAY)
  }
  const setTouching = (isTouching: boolean) => () => {
    state.isTouching = isTouching
    scheduleSnap()
  }
  return {
    touches: { onTouchStart: setTouching(true), onTouchEnd: setTouching(false), onTouchCancel: setTouching(false) },
    onScroll: ({ nativeEvent }: { nativeEvent: NativeScrollEvent }) => {
      state.offset = nativeEvent.contentOffset.y
      scheduleSnap()
    }
  }
}
