import '../signedIn'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import type { ReactTestInstance } from 'react-test-renderer'
import { loadIcons } from '../icons/IconDorvelle'
import { Text } from '../text/Text'
import { Checkbox } from './Checkbox'
import { ItemMenu } from './ItemMenu'
import { RadioButton } from './RadioButton'
import { RadioButtonGroup } from './RadioButtonGroup'
import { SwitchToggle } from './SwitchToggle'
import { ToggleButton } from './ToggleButton'

jest.useFakeTimers()
beforeAll(loadIcons)

const colorOf = (id: string) =>
  StyleSheet.flatten(screen.getByTestId(id, { includeHiddenElements: true }).props.style).color

test('only a ticked box gets the style for ticked boxes', () => {
  const createExample = (isChecked: boolean) => (
    <Checkbox id="terms" isChecked={isChecked} activeIconStyle={{ color: 'teal' }} />
  )
  render(createExample(true))
  expect(colorOf('test-terms')).toBe('teal')
  expect(screen.getByRole('checkbox')).toBeChecked()
  screen.rerender(createExample(false))
  expect(colorOf('test-terms')).not.toBe('teal')
})

const rooms = [
  { code: '1', description: 'One' },
  { code: '2', description: 'Two', isDisabled: true },
  { code: '3', description: 'Three' }
]

test.each([
  [{}, ['1', '3']],
  [{ isEditable: false }, []]
])('radio buttons with %p report %p', (props, reported) => {
  const change = jest.fn()
  render(<RadioButton id="rooms" options={rooms} value="3" onValueChange={change} {...props} />)
  for (const { code } of rooms) fireEvent.press(screen.getByTestId(`test-rooms-${code}`))
  expect(change.mock.calls.flat()).toEqual(reported)
  expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1)
})

test('a number does not select an option with a string code', () => {
  const change = jest.fn()
  render(<RadioButtonGroup<string | number> id="rooms" options={rooms} value={1} onValueChange={change} />)
  expect(screen.queryByRole('radio', { checked: true })).toBeNull()
  fireEvent.press(screen.getByText('Two'))
  expect(change).toHaveBeenCalledWith('2')
  screen.rerender(<RadioButton options={[]} />)
  expect(screen.toJSON()).toBeNull()
})

test.each([
  [{ isOn: false }, -6],
  [{ isOn: true }, 30],
  [{ isOn: true, animationOffset: 0 }, 30],
  [{ isOn: true, animationOffset: 2, styleTrack: { width: 60 } }, 38]
])('the thumb of a switch with %p is at %d', (props, translateX) => {
  render(<SwitchToggle styleTrack={{ width: 48 }} styleThumb={{ width: 24 }} {...props} />)
  const thumb = screen.getByRole('switch').children[2] as ReactTestInstance
  const { transform } = StyleSheet.flatten(thumb.props.style)
  // Animated values turn into numbers in JSON.
  expect(JSON.stringify(transform)).toBe(JSON.stringify([{ translateX }]))
})

test('a loading switch cannot be pressed', () => {
  render(<SwitchToggle isOn showIndicator />)
  expect(screen.queryByRole('switch')).toBeNull()
})

test.each([
  [['a'], 'b', ['a', 'b']],
  [['a', 'b'], 'b', ['a']],
  [undefined, 'b', ['b']],
  [[null], null, [null, null]]
])('with %p selected, pressing chip %p gives %p', (selectedCodes, code, codes) => {
  const press = jest.fn()
  render(<ToggleButton<string | null> id="chip" data={{ code }} selectedCodes={selectedCodes} onPress={press} />)
  fireEvent.press(screen.getByRole('checkbox'))
  expect(press).toHaveBeenCalledWith(codes)
})

test('only an enabled menu row has an arrow', () => {
  const row = (disabled: boolean) => (
    <ItemMenu
      id="credits"
      title="Credits"
      subDescription="20 left"
      showTag
      tag={<Text>New</Text>}
      showNextIndicator
      disabled={disabled}
    />
  )
  render(row(false))
  screen.getByText('20 left')
  screen.rerender(row(true))
  screen.getByText('New')
  expect(screen.queryByText('20 left')).toBeNull()
  expect(screen.queryByTestId('test-credits-arrow-icon', { includeHiddenElements: true })).toBeNull()
})
