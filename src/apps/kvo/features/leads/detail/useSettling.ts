import { type RefObject, useEffect } from 'react'
import { type NativeScrollEvent, Platform, type ScrollView } from 'react-native'
import { useValue } from '../../../base/hooks/useValue'

interface State {
  offset: number
  isHeld: boolean
  timer?: ReturnType<typeof setTimeout>
}

/** How long after its last event scrolling counts as finished, in ms. */
const REST = 120

/** Snaps to the nearer end of the header when scrolling stops, because browsers don't do that themselves. */
export function useSettling(view: RefObject<ScrollView | null>, headerHeight: number) {
  const state = useValue<State>({ offset: 0, isHeld: false })
  useEffect(() => () => clearTimeout(state.timer), [state])
  if (Platform.OS !== 'web') return { touches: {}, onScroll: undefined }

  const wait = () => {
    clearTimeout(state.timer)
    state.timer = setTimeout(() => {
      const { offset, isHeld } = state
      if (isHeld || offset <= 0 || offset >= headerHeight) return
      view.current?.scrollTo({ y: offset < headerHeight / 2 ? 0 : headerHeight, animated: true })
    }, REST)
  }
  const hold = (isHeld: boolean) => () => {
    state.isHeld = isHeld
    wait()
  }
  return {
    touches: { onTouchStart: hold(true), onTouchEnd: hold(false), onTouchCancel: hold(false) },
    onScroll: ({ nativeEvent }: { nativeEvent: NativeScrollEvent }) => {
      state.offset = nativeEvent.contentOffset.y
      wait()
    }
  }
}
