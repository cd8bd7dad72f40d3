import { act, render, screen } from '@testing-library/react-native'
import { FooterRest } from './FooterRest'

const isResting = () => screen.queryByTestId('touch-cover', { includeHiddenElements: true }) !== null
const wait = (time: number) => act(() => jest.advanceTimersByTime(time))

test('buttons rest when they appear, and each time a press would do something else', () => {
  jest.useFakeTimers()
  render(<FooterRest of="pay" />)
  expect(isResting()).toBe(true)
  wait(500)
  expect(isResting()).toBe(false)

  screen.rerender(<FooterRest of="try again" />)
  expect(isResting()).toBe(true)
  wait(300)
  // Back to what had rested before: for the finger it is new all the same.
  screen.rerender(<FooterRest of="pay" />)
  wait(300)
  expect(isResting()).toBe(true)
  wait(200)
  expect(isResting()).toBe(false)
})
