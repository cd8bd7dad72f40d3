import { focusInto } from '@platform/accessibility/focusInto'
import { type RefObject, useEffect } from 'react'
import type { ScrollView, View } from 'react-native'
import { AppActions } from '../store/actions'
import { useLcv3Store, useStoreValue } from '../store/useLcv3Store'
import { findField } from './handleLayout'

/** Space left above the field, in points. */
const MARGIN = 16

/** Returns the content view of a scroll view. Positions measured from it don't change when the agent scrolls. */
const contentOf = (scrollView: ScrollView | null) =>
  (scrollView as { getInnerViewRef?: () => View | null } | null)?.getInnerViewRef?.()

/** Scrolls to the field with the error as soon as the field is mounted. */
export function useScrollToError(scrollView: RefObject<ScrollView | null>): void {
  const store = useLcv3Store()
  const target = useStoreValue('app.scrollableErrorField')
  useEffect(() => {
    if (!target) return
    let isOver = false
    async function bringIntoView(field: NonNullable<typeof target>) {
      const content = contentOf(scrollView.current)
      const found = content && (await findField(store, field, content))
      if (!found || isOver) return
      isOver = true
      scrollView.current?.scrollTo({ y: Math.max(0, found.top - MARGIN) })
      focusInto(found.view)
      // Reset the target, so that the next attempt scrolls to the same field again.
      store.appDispatch({ type: AppActions.UpdateScrollableErrorField, payload: null })
    }
    const attempt = () => void bringIntoView(target)
    attempt()
    const stop = store.subscribe(attempt)
    return () => {
      isOver = true
      stop()
    }
  }, [scrollView, store, target])
}
