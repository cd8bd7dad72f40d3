import '../signedIn'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { AppStore } from '../../stores/AppStore'
import { StoreProvider } from '../../stores/StoreProvider'
import { DiscreteSlider } from './DiscreteSlider'
import { SliderCore } from './SliderCore'

const store = new AppStore()
const change = jest.fn()
beforeEach(() => change.mockClear())

const renderExample = (props: Partial<Parameters<typeof DiscreteSlider>[0]> = {}) =>
  render(
    <StoreProvider value={store}>
      <DiscreteSlider id="slider" sliderLength={300} min={0} max={3} onValueChanged={change} {...props} />
    </StoreProvider>
  )

/** Touches the track, moves the finger and releases it. */
function swipe(from: number, ...path: [x: number, y?: number][]) {
  const track = screen.getByRole('adjustable').parent!.parent!
  const at = (pageX: number, pageY = 0) => ({ nativeEvent: { locationX: from, pageX: pageX + 40, pageY } })
  fireEvent(track, 'responderGrant', at(from))
  for (const [x, y] of path) fireEvent(track, 'responderMove', at(x, y))
  fireEvent(track, 'responderRelease', at(...(path.at(-1) ?? [from])))
}

test.each([
  ['dragged', [0, [190]], 2, 'High Priority'],
  ['pressed beside the marker', [290], 3, 'Highest Priority'],
  ['dragged beyond the end', [5, [60], [900]], 3, 'Highest Priority']
] as const)('%s, it reports the nearest step', (_, [from, ...path], value, label) => {
  renderExample()
  swipe(from, ...(path as unknown as [number][]))
  expect(change.mock.calls).toEqual([[value, expect.objectContaining({ label })]])
})

test('shows the new step during a drag, and goes back if cancelled', () => {
  renderExample({ values: [1] })
  screen.getByText('Medium Priority')
  screen.getByTestId('test-slider-medium-priority')
  const track = screen.getByRole('adjustable').parent!.parent!
  const at = (x: number) => ({ nativeEvent: { locationX: 100, pageX: x, pageY: 0 } })
  fireEvent(track, 'responderGrant', at(100))
  fireEvent(track, 'responderMove', at(290))
  screen.getByText('Highest Priority')
  fireEvent(track, 'responderTerminate')
  screen.getByText('Medium Priority')
  expect(change).not.toHaveBeenCalled()
})

test('screen readers move it step by step', () => {
  renderExample({ values: [1], accessibilityLabel: 'Priority' })
  const slider = screen.getByRole('adjustable', { name: 'Priority' })
  expect(slider).toHaveAccessibilityValue({ min: 0, max: 3, now: 1, text: 'Medium Priority' })
  fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } })
  expect(change).toHaveBeenCalledWith(2, expect.anything())
})

test.each([
  [true, '150', '250'],
  [false, '150.00', '250.00']
])('with ad credits: %s, shows %s', (flag, first, last) => {
  store.features.data = { 'promoted-listing-adcredits': flag }
  renderExample({ data: [{ index: 0 }, { index: 1 }], min: 150, max: 250, values: [150], displayStartEndLabel: true })
  expect(screen.getAllByText(first)).toHaveLength(2)
  screen.getByText(last)
})

test.each([
  [[0], {}, -15],
  [[3], {}, 300 - 80 / 1.2],
  [[1], {}, 100 - 40],
  [[3], { withLabelIcon: true }, 300 - 100 / 1.2]
])('at value %p, the label with %p is at %d', (values, props, left) => {
  renderExample({ values, ...props })
  expect(StyleSheet.flatten(screen.getByTestId('test-discrete-slider-label-view').props.style).left).toBeCloseTo(left)
})

test('the nearest marker moves, but not past the other one', () => {
  render(<SliderCore values={[2, 5]} sliderLength={100} snapped enableLabel onValuesChangeFinish={change} />)
  const track = screen.getAllByRole('adjustable')[0]!.parent!.parent!
  const at = (x: number) => ({ nativeEvent: { locationX: 50, pageX: x, pageY: 0 } })
  fireEvent(track, 'responderGrant', at(50))
  fireEvent(track, 'responderMove', at(0))
  fireEvent(track, 'responderRelease', at(0))
  expect(change).toHaveBeenCalledWith([2, 3])
})
