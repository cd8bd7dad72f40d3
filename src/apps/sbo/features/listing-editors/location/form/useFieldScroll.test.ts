import { renderHook } from '@testing-library/react-native'
import type { LayoutChangeEvent, ScrollView } from 'react-native'
import { useFieldScroll } from './useFieldScroll'

test.each([
  ['in browsers', (view: object) => ({ nativeEvent: { target: view } })],
  ['on phones', (view: object) => ({ currentTarget: view, nativeEvent: { target: 12 } })]
])(
  '%s, scrolls to the current position of a field, even if there was no layout event when it moved',
  (_, layoutEventOf) => {
    const { scrolling, measure, scrollTo } = renderHook(() => useFieldScroll()).result.current
    const scroll = jest.fn()
    scrolling.ref.current = { scrollTo: scroll } as unknown as ScrollView
    let top = 300
    const city = { measure: (onMeasured: (x: number, y: number) => void) => onMeasured(0, top) }
    measure('city')(layoutEventOf(city) as unknown as LayoutChangeEvent)
    top = 1500
    scrollTo('city')
    expect(scroll).toHaveBeenLastCalledWith({ y: 1500, animated: true })
    scrollTo()
    expect(scroll).toHaveBeenLastCalledWith({ y: 0, animated: true })
  }
)
