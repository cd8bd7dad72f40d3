import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { TouchableView } from './TouchableView'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each([
  [undefined, 200, 'press'],
  [undefined, 700, 'long'],
  [400, 500, 'long press'],
  [1000, 800, '']
])('with a delay of %s, a touch of %s milliseconds is "%s"', (delay, time, expected) => {
  const events: string[] = []
  render(
    <TouchableView
      testID="area"
      delay={delay}
      onPress={() => events.push('press')}
      onLongPress={() => events.push('long')}
    />
  )
  const area = screen.getByTestId('area')
  fireEvent(area, 'responderGrant', { persist: () => undefined })
  act(() => void jest.advanceTimersByTime(time))
  fireEvent(area, 'responderRelease', {})
  act(() => void jest.advanceTimersByTime(2000))
  expect(events.join(' ')).toBe(expected)
})
