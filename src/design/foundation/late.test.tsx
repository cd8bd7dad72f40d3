import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { late } from './late'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const Drawing = () => <Text>drawing</Text>
const Waiting = () => <Text>waiting</Text>

it('tries again until the script arrives, and draws at once from then on', async () => {
  const fetchScript = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(Drawing)
  const Late = late(fetchScript, Waiting)

  const { unmount } = render(<Late />)
  await act(() => jest.advanceTimersByTimeAsync(0))
  screen.getByText('waiting')
  await act(() => jest.advanceTimersByTimeAsync(2000))
  screen.getByText('drawing')

  unmount()
  render(<Late />)
  screen.getByText('drawing')
  expect(fetchScript).toHaveBeenCalledTimes(2)
})

it.each([0, 1000])('gives up once it is gone, %i ms after its first try', async time => {
  const fetchScript = jest.fn().mockRejectedValue(new Error('offline'))
  const Late = late(fetchScript)

  const { unmount } = render(<Late />)
  if (time) await act(() => jest.advanceTimersByTimeAsync(time))
  unmount()
  await jest.advanceTimersByTimeAsync(10_000)
  expect(fetchScript).toHaveBeenCalledTimes(1)
})
