/*
 * Checks what the hook reports through `onEnter` when text changes.
 */
import { renderHook } from '@testing-library/react-native'
import { useNumberEntry } from './useNumberEntry'

test('a comma counts as a point on iPhones, whose keys may lack one', () => {
  const onEnter = jest.fn()
  // Renders the hook anew for each text, so no key or decimal point is remembered between calls.
  const type = (text: string, hasFraction: boolean) =>
    renderHook(() => useNumberEntry({ typed: '1200', onEnter, hasFraction })).result.current.onChangeText(text)
  type('1,200,', true)
  expect(onEnter).toHaveBeenLastCalledWith('1200.')
  type('1,200,5', false)
  expect(onEnter).toHaveBeenLastCalledWith('12005')
})

test('digits after a leading point are kept', () => {
  const onEnter = jest.fn()
  const { result } = renderHook(() => useNumberEntry({ typed: '', onEnter }))
  // With nothing typed before it, this point doesn't start an ignored fraction.
  result.current.onChangeText('.')
  result.current.onChangeText('5')
  expect(onEnter).toHaveBeenLastCalledWith('5')
})
