import { act, render, screen } from '@testing-library/react-native'
import { Text } from '../text/Text'
import { Progress } from './Progress'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('calls `onAnimationFinished` once after two seconds, also without dots', () => {
  const onAnimationFinished = jest.fn()
  const view = (text: string) => (
    <Progress indicator={false} text={<Text>{text}</Text>} onAnimationFinished={onAnimationFinished} />
  )
  render(view('Saving'))
  act(() => void jest.advanceTimersByTime(1500))
  screen.rerender(view('Saved'))
  expect(screen.queryByRole('progressbar')).toBeNull()
  expect(onAnimationFinished).not.toHaveBeenCalled()
  act(() => void jest.advanceTimersByTime(5000))
  expect(onAnimationFinished).toHaveBeenCalledTimes(1)
})

test('the dialog shows while `visible` is set', () => {
  render(<Progress.Dialog visible={false} text={<Text>Saving</Text>} />)
  expect(screen.queryByText('Saving')).toBeNull()
  screen.rerender(<Progress.Dialog visible text={<Text>Saving</Text>} />)
  expect(screen.getByText('Saving')).toBeTruthy()
  expect(screen.getByRole('progressbar')).toBeTruthy()
})
