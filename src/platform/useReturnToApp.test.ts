import { renderHook } from '@testing-library/react-native'
import { AppState } from 'react-native'
import { useReturnToApp } from './useReturnToApp'

test('a glance at the notifications is no return, a visit to another app is one', () => {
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

test('whoever comes for the first time to what was opened behind another tab returns', () => {
  const { currentState } = AppState
  Object.assign(AppState, { currentState: 'background' })
  const listen = jest.spyOn(AppState, 'addEventListener')
  const onReturn = jest.fn()
  renderHook(() => useReturnToApp(onReturn))
  listen.mock.calls.at(-1)![1]('active')
  Object.assign(AppState, { currentState })
  expect(onReturn).toHaveBeenCalledTimes(1)
})
