import { createListMovement } from './listMovement'

test('only the agent scrolls the list down, not rows that are added or grow above', () => {
  jest.useFakeTimers()
  const movement = createListMovement()
  const isGoingDown = (y: number, height: number) => {
    movement.onScroll({ contentOffset: { x: 0, y }, contentSize: { width: 390, height } })
    return movement.getState().isGoingDown
  }
  expect(isGoingDown(900, 5000)).toBe(true)
  expect(isGoingDown(800, 5000)).toBe(false)
  expect(isGoingDown(1055, 5255)).toBe(false)
  // The agent keeps scrolling while a row turns out higher than estimated.
  expect(isGoingDown(1100, 5275)).toBe(true)
  expect(isGoingDown(845, 5020)).toBe(true)
  expect(isGoingDown(800, 5020)).toBe(false)
  movement.reset()
  expect(isGoingDown(100, 9000)).toBe(true)
  jest.useRealTimers()
})
