import { fireEvent, render, screen } from '@testing-library/react-native'
import { Controls } from './Controls'

it.each([
  ['increment', 58, 60],
  ['increment', 10, 15],
  ['decrement', 3, 0]
])('screen readers can move the position: %s from %i s to %i s', (actionName, position, expected) => {
  const seek = jest.fn()
  render(<Controls isPlaying={false} position={position} duration={60} onToggle={jest.fn()} onSeek={seek} />)
  const slider = screen.getByRole('adjustable', { name: 'Position in the video' })
  fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName } })
  expect(seek).toHaveBeenCalledWith(expected)
})
