import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { StyleSheet, Text, type ViewStyle } from 'react-native'
import { State } from 'react-native-gesture-handler'
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils'
import * as insights from '../packages/insights/BottomSheet'
import { BottomSheet } from '../packages/listing-creation/BottomSheet'
import type { BottomSheetHandle, BottomSheetProps } from './createBottomSheet'
import { parseHeight, placeSheet } from './placeSheet'

it.each([
  [300, 300],
  [-20, -20],
  ['25%', 200],
  ['12.5%', 100],
  ['150%', 1200],
  ['300', 0],
  ['half%', 0],
  [undefined, 0]
])('reads the height %p as %p', (value, expected) => expect(parseHeight(value, 800)).toBe(expected))

it.each([
  ['as high as it is given', { snapHeight: 400 }, 400, 400],
  ['not too low to use', { snapHeight: 90 }, 600, 200],
  ['within a window that is turned', { snapHeight: 550, finalHeight: 390 }, 48, 342],
  ['on the keyboard', { snapHeight: 400, keyboardHeight: 300 }, 100, 400],
  ['no higher than the keyboard leaves room for', { snapHeight: '75%', keyboardHeight: 300 }, 48, 452],
  ['over the whole screen', { isFullScreen: true }, 0, 800]
])('stands %s', (_, place, top, height) => {
  const given = { isFullScreen: false, finalHeight: 800, keyboardHeight: 0, ...place }
  expect(placeSheet(given)).toMatchObject({ SHOW_BOTTOM_SHEET: top, height })
})

describe('on a screen', () => {
  beforeEach(() => {
    jest.useFakeTimers()
    onDismiss.mockClear()
  })
  afterEach(() => jest.useRealTimers())

  const onDismiss = jest.fn()
  const settle = () => act(() => jest.advanceTimersByTime(2000))

  function show(props?: BottomSheetProps) {
    const ref = createRef<BottomSheetHandle>()
    render(
      <BottomSheet ref={ref} snapHeight={300} onDismiss={onDismiss} {...props}>
        <BottomSheet.Header title="State" onPressIcon={() => ref.current?.close()} />
        <BottomSheet.Body>
          <Text>Selangor</Text>
        </BottomSheet.Body>
      </BottomSheet>
    )
    const { open, close } = ref.current!
    return { open: () => act(open), close: () => act(close) }
  }

  it('opens and closes as its screen says', () => {
    const { open, close } = show()
    expect(screen.queryByText('Selangor')).toBeNull()
    open()
    settle()
    screen.getByText('Selangor')
    close()
    settle()
    expect(screen.queryByText('Selangor')).toBeNull()
    expect(onDismiss).not.toHaveBeenCalled()
  })
})
