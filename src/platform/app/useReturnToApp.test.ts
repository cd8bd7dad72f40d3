import { renderHook } from '@testing-library/react-native'
import { AppState } from 'react-native'
import { useReturnToApp } from './useReturnToApp'

test('ignores a glance at the notifications, but not a visit to another app', () => {
  const listen = jest.spyOn(AppState, 'addEventListener')
  const onReturn = jest.fn()
  renderHook(() => useReturnToApp(onReturn))
  const [, tell] = listen.mock.calls.at(-1)!
  const returnsAfter = (...states: Parameters<typeof tell>[0][]) => {
    onReturn.mockClear()
    states.forEach(tell)
    return onReturn.mock.calls.length
  }
  expect(returnsAfter('inactive', 'active')).toBe(0)
  expect(returnsAfter('inactive', 'background', 'inactive', 'active')).toBe(1)
  expect(returnsAfter('inactive', 'active')).toBe(0)
})

test('counts the first visit to an app that was opened in a background tab', () => {
  const { currentState } = AppState
  Object.assign(AppState, { currentState: 'background' })
  const listen = jest.spyOn(AppState, 'addEventListener')
  const onReturn = jest.fn()
  renderHook(() => useReturnToApp(onReturn))
  listen.mock.calls.at(-1)![1]('active')
  Object.assign(AppState, { currentState })
  expect(onReturn).toHaveBeenCalledTimes(1)
})
