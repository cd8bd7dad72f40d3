import { act, render, screen } from '@testing-library/react-native'
import { FooterPressGuard } from './FooterPressGuard'

const isResting = () => screen.queryByTestId('touch-cover', { includeHiddenElements: true }) !== null
const wait = (time: number) => act(() => jest.advanceTimersByTime(time))

test('buttons ignore presses when they appear, and whenever their action changes', () => {
  jest.useFakeTimers()
  render(<FooterPressGuard resetKey="pay" />)
  expect(isResting()).toBe(true)
  wait(500)
  expect(isResting()).toBe(false)

  screen.rerender(<FooterPressGuard resetKey="try again" />)
  expect(isResting()).toBe(true)
  wait(300)
  // Changing back to the first action also changes what a press does.
  screen.rerender(<FooterPressGuard resetKey="pay" />)
  wait(300)
  expect(isResting()).toBe(true)
  wait(200)
  expect(isResting()).toBe(false)
})
