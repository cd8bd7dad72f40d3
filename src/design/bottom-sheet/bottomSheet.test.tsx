import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { Text } from 'react-native'
import { GestureDetector, type PanGesture } from 'react-native-gesture-handler'
import { fireGestureHandler } from 'react-native-gesture-handler/jest-utils'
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
])('converts the height %p to %p', (value, expected) => expect(parseHeight(value, 800)).toBe(expected))

it.each([
  ['has the given height', { snapHeight: 400 }, 400, 400],
  ['is never too low to use', { snapHeight: 90 }, 600, 200],
  ['fits into a turned window', { snapHeight: 550, finalHeight: 390 }, 48, 342],
  ['sits on the keyboard', { snapHeight: 400, keyboardHeight: 300 }, 100, 400],
  ['leaves room for the keyboard', { snapHeight: '75%', keyboardHeight: 300 }, 48, 452],
  ['covers the whole screen', { isFullScreen: true }, 0, 800]
])('%s', (_, place, top, height) => {
  const layout = { isFullScreen: false, finalHeight: 800, keyboardHeight: 0, ...place }
  expect(placeSheet(layout)).toMatchObject({ SHOW_BOTTOM_SHEET: top, height })
})

describe('on a screen', () => {
  beforeEach(() => {
    jest.useFakeTimers()
    onDismiss.mockClear()
  })
  afterEach(() => jest.useRealTimers())

  const onDismiss = jest.fn()
  const settle = () => {
    // A released sheet first notifies its screen, and only then renders as closing.
    for (let times = 0; times < 2; times += 1) act(() => jest.advanceTimersByTime(1000))
  }
  const isShown = () => screen.queryByText('Selangor') !== null
  const pressMask = () => fireEvent.press(screen.UNSAFE_getAllByProps({ accessible: false, tabIndex: -1 })[0]!)

  /** Starts to open the sheet. */
  function startOpening(props?: BottomSheetProps) {
    const ref = createRef<BottomSheetHandle>()
    render(
      <BottomSheet ref={ref} snapHeight={300} onDismiss={onDismiss} {...props}>
        <BottomSheet.Header title="State" onPressIcon={() => ref.current?.close()} />
        <BottomSheet.Body>
          <Text>Selangor</Text>
        </BottomSheet.Body>
      </BottomSheet>
    )
    expect(isShown()).toBe(false)
    // Screens use `open` as a callback, detached from its object.
    const { open } = ref.current!
    act(open)
    expect(isShown()).toBe(true)
  }
  function open(props?: BottomSheetProps) {
    startOpening(props)
    settle()
  }

  it('can be closed by its screen', () => {
    open()
    fireEvent.press(screen.getByTestId('header-icon-id'))
    settle()
    expect(isShown()).toBe(false)
    expect(onDismiss).not.toHaveBeenCalled()
  })

  it.each([
    [28, true],
    [27, false],
    [-100, false]
  ])('closes after being dragged down by %d: %s', (translationY, closes) => {
    open()
    const { gesture } = screen.UNSAFE_getByType(GestureDetector).props
    act(() => fireGestureHandler<PanGesture>(gesture as PanGesture, [{ translationY: 0 }, { translationY }]))
    settle()
    expect(isShown()).toBe(!closes)
    expect(onDismiss).toHaveBeenCalledTimes(closes ? 1 : 0)
  })

  it.each([true, false])('closes on a press outside, if allowed: %s', pressMaskToDismiss => {
    open({ pressMaskToDismiss })
    pressMask()
    settle()
    expect(isShown()).toBe(!pressMaskToDismiss)
    expect(onDismiss).toHaveBeenCalledTimes(pressMaskToDismiss ? 1 : 0)
  })

  it('stays open after a double tap on the button that opens it', () => {
    startOpening()
    pressMask()
    settle()
    expect(isShown()).toBe(true)
  })
})

describe('a footer with actions', () => {
  const { BottomSheet, BottomSheetProvider } = insights

  it('always renders both buttons', () => {
    const onPress = jest.fn()
    render(
      <BottomSheetProvider isHorizontal>
        <BottomSheet.Footer primaryAction={{ label: 'Apply', testID: 'apply', onPress }} />
      </BottomSheetProvider>
    )
    fireEvent.press(screen.getByTestId('apply'))
    expect(onPress).toHaveBeenCalledTimes(1)
    screen.getByText('Apply')
    fireEvent.press(screen.getByTestId('secondary-button'))
    screen.getByText('Secondary Action')
  })

  it('throws outside a sheet', () => {
    expect(() => render(<BottomSheet.Footer />)).toThrow('useBottomSheet must be used within a BottomSheetProvider')
  })
})
