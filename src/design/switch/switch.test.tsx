import { fireEvent, render, screen } from '@testing-library/react-native'
import { processColor, StyleSheet, type TextStyle } from 'react-native'
import { getAnimatedStyle } from 'react-native-reanimated'
import type { ReactTestInstance } from 'react-test-renderer'
import { Switch } from '../packages/kelvaro/Switch'
import { Switch as ListingCreationSwitch } from '../packages/listing-creation/Switch'
import type { ColorToken } from '../theme/tokenPaths'
import { Vimble } from '../theme/Vimble'
import type { SwitchProps } from './createSwitch'

const { color } = Vimble.create()

it.each<[SwitchProps, reported: boolean[]]>([
  [{}, [false]],
  [{ checked: false }, [false]],
  [{ checked: true }, [true]],
  [{ checked: true, isLoading: true }, [true]],
  [{ checked: true, disabled: true }, []]
])('with %j reports its old value, and doesn’t change by itself', (props, reported) => {
  const onCheckedChange = jest.fn()
  render(<Switch {...props} onCheckedChange={onCheckedChange} />)
  const checked = Boolean(props.checked)
  fireEvent.press(screen.getByRole('switch', { checked }))
  expect(onCheckedChange.mock.calls).toEqual(reported.map(value => [value]))
  screen.getByRole('switch', { checked })
})

const shown = (props: SwitchProps) => {
  render(
    <Switch {...props}>
      <Switch.Label>Alerts</Switch.Label>
      <Switch.SecondaryText>By email</Switch.SecondaryText>
      <Switch.Indicator testID="track" />
    </Switch>
  )
  const [track, knob] = screen.getByTestId('track').findAll(({ type }) => type === ('View' as string))
  return [track, knob].map(view => getAnimatedStyle(view as ReactTestInstance))
}

it.each<[SwitchProps, track: ColorToken, borderWidth: number, knob: ColorToken, border: ColorToken, x: number]>([
  [{}, 'fill/neutral/tertiary', 0, 'fill/neutral/secondary', 'border/active/secondary', -10],
  [{ checked: true }, 'fill/brand/green', 0, 'fill/neutral/secondary', 'border/active/secondary', 10],
  [{ disabled: true }, 'fill/inactive/primary', 1, 'fill/inactive/primary', 'border/inactive/primary', -10],
  [
    { disabled: true, checked: true },
    'fill/inactive/primary',
    1,
    'fill/inactive/primary',
    'border/inactive/primary',
    10
  ]
])('with %j has its knob at one end', (props, fill, borderWidth, knobFill, knobBorder, translateX) => {
  const [track, knob] = shown(props)
  expect(track?.borderWidth).toBe(borderWidth)
  expect(processColor(track?.backgroundColor)).toBe(processColor(color(fill)))
  expect(knob).toMatchObject({
    backgroundColor: color(knobFill),
    borderColor: color(knobBorder),
    transform: [{ translateX }]
  })
})

it('greys out its texts', () => {
  shown({ disabled: true })
  for (const text of ['Alerts', 'By email'])
    expect(StyleSheet.flatten<TextStyle>(screen.getByText(text).props.style).color).toBe(
      color('text/inactive/tertiary')
    )
})

it('has a default test ID only in listing creation', () => {
  render(
    <>
      <Switch />
      <ListingCreationSwitch />
      <ListingCreationSwitch testID="mine" />
    </>
  )
  expect(screen.getAllByRole('switch').map(({ props }) => props.testID)).toEqual([undefined, 'vimble-switch', 'mine'])
})
