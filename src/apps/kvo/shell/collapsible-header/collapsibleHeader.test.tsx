/*
 * Sends made-up scroll events to `CollapsibleProvider` and checks when a header hides and returns.
 * Distances count from the offset where the list last turned, and must exceed 24 points. Changes
 * in content height are kept until the next scroll event, which uses them to tell a jump of the
 * list from a movement by the agent.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { useCollapsibleHeader, useShowHeaderWithoutList } from '../../base/contexts/useCollapsibleHeader'
import { CollapsibleProvider } from './CollapsibleProvider'

const Providers = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext.Provider value={{ top: 0, right: 0, bottom: 48, left: 0 }}>
    <CollapsibleProvider>{children}</CollapsibleProvider>
  </SafeAreaInsetsContext.Provider>
)
/**
 * With the default height, the largest real offset is 1600 - 600 = 1000. Anything beyond is a
 * bounce, which the provider cuts back to 1000.
 */
const at = (y: number, height = 1600) =>
  ({
    nativeEvent: { contentOffset: { y }, contentSize: { height }, layoutMeasurement: { height: 600 } }
  }) as NativeSyntheticEvent<NativeScrollEvent>

async function start() {
  const { result } = renderHook(useCollapsibleHeader, { wrapper: Providers })
  // Lets the pending question about the soft navigation bar set its state inside `act`.
  await act(async () => {})
  return result
}

test('a tab’s header hides while the agent scrolls down, and returns on the way up', async () => {
  const result = await start()
  const scroll = (...ys: number[]) => {
    for (const y of ys) act(() => result.current.onScroll(1)(at(y)))
    return result.current.isVisible(1)
  }
  // 24 points don't exceed the threshold yet; the 30 of the next step do.
  expect(scroll(5, 20, 24)).toBe(true)
  expect(scroll(30)).toBe(false)
  expect(result.current.isVisible(0)).toBe(true)
  // The turning point moves down to 300. At 276 the list is exactly 24 points above it, so the
  // header stays hidden; 270 is 30 points above.
  expect(scroll(300, 290, 276)).toBe(false)
  expect(scroll(270)).toBe(true)
  expect(scroll(400)).toBe(false)
  // The list bounces at its end and at its beginning.
  expect(scroll(1080, 1000)).toBe(false)
  // At an offset of 0 or less the header shows, whatever the distance.
  expect(scroll(-3)).toBe(true)
  act(() => result.current.setVisible(false, 1))
  expect(result.current.isVisible(1)).toBe(false)

  // Once other code has shown the header, a list that settles after a jump doesn't hide it again.
  expect(scroll(0, 300)).toBe(false)
  act(() => result.current.setVisible(true, 1))
  // Hiding the header at 300 made that the turning point, so this is a movement of just 4 points.
  expect(scroll(304)).toBe(true)
})

test('the header reacts to the first scroll, and to one long after the list grew', async () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(0)
  const result = await start()
  const scroll = (y: number, height: number) => {
    act(() => result.current.onScroll(1)(at(y, height)))
    return result.current.isVisible(1)
  }
  expect(scroll(500, 5000)).toBe(false)
  expect(scroll(300, 5000)).toBe(true)
  clock.mockReturnValue(1000)
  result.current.onContentSizeChange(1)(390, 8000)
  // The 3000 points of growth are now a second old, beyond the settling time of 300 ms, and no
  // longer count. The way from 300 to 800 is the agent's.
  clock.mockReturnValue(2000)
  expect(scroll(800, 8000)).toBe(false)
  clock.mockRestore()
})

test('the header ignores jumps when rows above are added, removed or resized', async () => {
  const result = await start()
  // The next event reports 322 points more content and an offset of 322, so the list has jumped by
  // what was added.
  result.current.onContentSizeChange(1)(390, 4678)
  const scroll = (y: number, height: number) => {
    act(() => result.current.onScroll(1)(at(y, height)))
    return result.current.isVisible(1)
  }
  expect(scroll(322, 5000)).toBe(true)
  result.current.onContentSizeChange(1)(390, 5600)
  expect(scroll(700, 5600)).toBe(true)
  // The agent scrolls on while a row turns out taller than estimated.
  expect(scroll(760, 5620)).toBe(false)
  // The content shrinks by 520 while the offset falls by 360, so the fall is put down to the rows.
  // The 30 points after it come at an unchanged height and count as scrolling.
  expect(scroll(400, 5100)).toBe(false)
  expect(scroll(370, 5100)).toBe(true)
})

test('the header returns when the list is gone', async () => {
  const { result, rerender } = renderHook(
    ({ hasList }: { hasList: boolean }) => {
      useShowHeaderWithoutList(hasList, 1)
      return useCollapsibleHeader()
    },
    { wrapper: Providers, initialProps: { hasList: true } }
  )
  await act(async () => {})
  act(() => result.current.onScroll(1)(at(300)))
  expect(result.current.isVisible(1)).toBe(false)
  rerender({ hasList: false })
  expect(result.current.isVisible(1)).toBe(true)
})

test('the tab bar only follows the open tab', async () => {
  const result = await start()
  const slides = jest.spyOn(result.current.tabsPosition, 'animate')
  act(() => result.current.onScroll(1)(at(300)))
  // Tab 0 is the open one until `animate` is called, so tab 1 hides its header without moving the
  // tab bar.
  expect(slides).not.toHaveBeenCalled()
  act(() => result.current.animate(1))
  act(() => result.current.onScroll(1)(at(0)))
  // One slide comes from opening tab 1, whose header is hidden, and one from its return to the
  // top.
  expect(slides).toHaveBeenCalledTimes(2)
})

test('provides the heights of its parts', async () => {
  const result = await start()
  act(() => {
    result.current.setHeaderHeight(120)
    result.current.setLabelHeight(32)
  })
  expect(result.current).toMatchObject({ headerHeight: 120, labelHeight: 32, currentSoftNavBarHeight: 48 })
})
