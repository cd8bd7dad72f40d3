import { AccessibilityInfo } from 'react-native'
import { trapFocus } from './trapFocus'

const view = (parentElement: unknown, previousElementSibling: unknown) => {
  const props = { importantForAccessibility: 'auto' }
  return { parentElement, previousElementSibling, props, setNativeProps: (next: object) => Object.assign(props, next) }
}

test('moves screen readers on phones into a sheet, and hides from them what open sheets cover', () => {
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation()
  const screens = view(null, null)
  const place = view(null, screens)
  const lower = view(place, null)
  const upper = view(place, lower)
  const read = () => [screens, lower, upper].map(({ props }) => props.importantForAccessibility === 'auto')

  const closeLower = trapFocus(lower)
  expect(focus).toHaveBeenCalledWith(lower, 'focus')
  expect(read()).toEqual([false, true, true])
  const closeUpper = trapFocus(upper)
  expect(read()).toEqual([false, false, true])
  closeLower()
  expect(read()).toEqual([false, false, true])
  closeUpper()
  expect(read()).toEqual([true, true, true])
})
