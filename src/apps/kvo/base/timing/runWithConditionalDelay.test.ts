import { runWithConditionalDelay } from './runWithConditionalDelay'

test.each([
  [0, 100],
  [undefined, 100],
  [30, 30]
])('with a delay of %j the action runs after %i ms', (delay, milliseconds) => {
  jest.useFakeTimers()
  const action = jest.fn()
  runWithConditionalDelay(action, delay)
  jest.advanceTimersByTime(milliseconds - 1)
  expect(action).not.toHaveBeenCalled()
  jest.advanceTimersByTime(1)
  expect(action).toHaveBeenCalledTimes(1)
})
