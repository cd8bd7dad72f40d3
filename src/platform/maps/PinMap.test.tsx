import { renderHook } from '@testing-library/react-native'
import type { GestureResponderEvent } from 'react-native'
import { usePinPress } from './PinMap'

jest.mock('@maplibre/maplibre-react-native', () => ({}))

test('a trembling finger presses a pin, but dragging the map does not', () => {
  const press = jest.fn()
  const { onPressIn, onPress } = renderHook(() => usePinPress(press)).result.current
  const at = (pageX?: number) => ({ nativeEvent: { pageX, pageY: pageX && 50 } }) as GestureResponderEvent
  onPressIn!(at(100))
  onPress!(at(104))
  expect(press).toHaveBeenCalledTimes(1)
  onPressIn!(at(100))
  onPress!(at(180))
  expect(press).toHaveBeenCalledTimes(1)
  onPress!(at())
  expect(press).toHaveBeenCalledTimes(2)
})
