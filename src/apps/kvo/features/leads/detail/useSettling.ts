import { type RefObject, useEffect } from 'react'
import { type NativeScrollEvent, Platform, type ScrollView } from 'react-native'
import { useValue } from '../../../base/hooks/useValue'

interface State {
  offset: number
  isHeld: boolean
  timer?: ReturnType<typeof setTimeout>
}

/** So long after its last event, in milliseconds, a scrolling has ended. */
const REST = 120

/** Browsers don't stop at an offset of their own accord: this finishes the way to either end of the header. */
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
