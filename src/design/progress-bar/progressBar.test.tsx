import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native'
import { ProgressBar } from '../packages/kelvaro/ProgressBar'
import { usePercentageWidth } from './usePercentageWidth'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())
const pass = (time: number) => act(() => jest.advanceTimersByTime(time))

it('animates to each new width and percentage, within the bar', () => {
  const initialProps = { width: 0, percentage: 50 }
  type Props = typeof initialProps
  const { result, rerender } = renderHook(({ width, percentage }: Props) => usePercentageWidth(width, percentage), {
    initialProps
  })
  const steps: [width: number, percentage: number, expected: number][] = [
    [300, 50, 150],
    [400, 50, 200],
    [400, 150, 400],
    [400, Number.NaN, 0],
    [400, 25, 100],
    [400, -10, 0]
  ]
  for (const [width, percentage, expected] of steps) {
    const before = result.current.value
    rerender({ width, percentage })
    pass(100)
    expect(Math.abs(result.current.value - before)).toBeGreaterThan(0)
    expect(Math.abs(result.current.value - expected)).toBeGreaterThan(0)
    pass(150)
    expect(result.current.value).toBe(expected)
  }
})

it('reports its progress, and its layout to the caller', () => {
  const onLayout = jest.fn()
  render(<ProgressBar percentage={33.3} testID="bar" onLayout={onLayout} />)
  fireEvent(screen.getByTestId('bar'), 'layout', { nativeEvent: { layout: { width: 300, height: 4 } } })
  expect(onLayout).toHaveBeenCalledTimes(1)
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ min: 0, max: 100, now: 33 })
})
