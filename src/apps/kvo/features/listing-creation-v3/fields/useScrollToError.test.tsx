import { act, renderHook } from '@testing-library/react-native'
import type { LayoutChangeEvent, ScrollView } from 'react-native'
import { openTestFlow } from '../rules/testing/openTestFlow'
import { AppActions } from '../store/actions'
import { Lcv3Context } from '../store/useLcv3Store'
import { handleLayout } from './handleLayout'
import { useScrollToError } from './useScrollToError'

/** A view `top` points below the top of the window. */
const viewAt = (top: number, height = 48) => ({
  measureInWindow: (tell: (...place: number[]) => void) => tell(16, top, 300, height)
})

test('scrolls to the field in error once it is mounted, and again at the next attempt', async () => {
  const store = openTestFlow()
  const scrollTo = jest.fn()
  const scrollView = { current: { scrollTo, getInnerViewRef: () => viewAt(-200) } as unknown as ScrollView }
  renderHook(() => useScrollToError(scrollView), {
    wrapper: ({ children }) => <Lcv3Context.Provider value={store}>{children}</Lcv3Context.Provider>
  })
  const field = 'listing.data.leaseTermCode'
  const layout = { x: 0, y: 20, width: 300, height: 48 }
  const fail = () => act(async () => store.appDispatch({ type: AppActions.UpdateScrollableErrorField, payload: field }))
  const layOut = (currentTarget: object) =>
    act(async () => handleLayout(store, field, { currentTarget, nativeEvent: { layout } } as LayoutChangeEvent))

  await fail()
  // A view from an unmounted step has no height.
  await layOut(viewAt(0, 0))
  expect(scrollTo).not.toHaveBeenCalled()
  await layOut(viewAt(500))
  expect(scrollTo.mock.calls).toEqual([[{ y: 684 }]])
  expect(store.app.scrollableErrorField).toBeNull()
  await fail()
  expect(scrollTo).toHaveBeenCalledTimes(2)
})
