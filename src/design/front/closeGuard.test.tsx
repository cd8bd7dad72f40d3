import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Pressable } from 'react-native'
import { CloseGuardCover } from './CloseGuardCover'
import { fadingTime, useCloseGuard, withCloseGuard } from './closeGuard'

function Layer({ isShown }: { isShown: boolean }) {
  useCloseGuard(isShown)
  return null
}

const isCovered = () => screen.queryByTestId('touch-cover', { includeHiddenElements: true }) !== null
const advance = (time: number) => act(() => jest.advanceTimersByTime(time))

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

test.each(['hidden', 'gone', 'pressed'])('a closing layer blocks touches while it fades: %s', way => {
  const close = jest.fn()
  const draw = (layer: React.ReactNode) => (
    <>
      {layer}
      <Pressable testID="close" onPress={withCloseGuard(close)} />
      <CloseGuardCover />
    </>
  )
  render(draw(<Layer isShown={false} />))
  screen.rerender(draw(<Layer isShown />))
  expect(isCovered()).toBe(false)

  if (way === 'hidden') screen.rerender(draw(<Layer isShown={false} />))
  if (way === 'gone') screen.rerender(draw(null))
  if (way === 'pressed') fireEvent.press(screen.getByTestId('close'))
  expect(isCovered()).toBe(true)
  advance(fadingTime - 1)
  expect(isCovered()).toBe(true)
  // Touches stay blocked for one more frame.
  advance(1)
  expect(isCovered()).toBe(true)
  advance(20)
  expect(isCovered()).toBe(false)
  expect(close).toHaveBeenCalledTimes(way === 'pressed' ? 1 : 0)
})
