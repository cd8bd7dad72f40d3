import { renderHook } from '@testing-library/react-native'
import { Dimensions, type View } from 'react-native'
import { bottomElements, useBottomElement } from './bottomElements'
import { useKeepClearOfMessages } from './useKeepClearOfMessages'

const { height } = Dimensions.get('window')

test.each([
  ['at the lower edge, where messages appear', 80, false, 80],
  ['above all messages', 400, false, 0],
  ['covered by another screen', 80, true, 0]
])('a button %s reserves this height: %s', (_, fromBelow, isCovered, reach) => {
  const measureInWindow: View['measureInWindow'] = callback => callback(0, height - fromBelow, 300, 48)
  const view = { current: { measureInWindow } as View }
  const { unmount } = renderHook(() => {
    useBottomElement('message', 56)
    useKeepClearOfMessages(view, isCovered)
  })
  expect(bottomElements.sizeOf('control')).toBe(reach)
  unmount()
  expect(bottomElements.sizeOf('control')).toBe(0)
})
