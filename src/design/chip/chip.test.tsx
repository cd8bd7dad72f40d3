import { fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native'
import { Chip } from '../packages/listing-creation/Chip'
import type { ColorToken } from '../theme/tokenPaths'
import { Vimble } from '../theme/Vimble'
import type { ChipProps } from './createChip'

const { color } = Vimble.create()
const styleOf = (view: { props: Record<string, unknown> }) =>
  StyleSheet.flatten(view.props.style as ViewStyle & TextStyle)

it.each<[ChipProps, ColorToken, ColorToken, ColorToken, number]>([
  [{}, 'fill/neutral/secondary', 'border/active/primary', 'text/active/primary', 1],
  [{ active: true }, 'fill/neutral/quaternary', 'border/active/tertiary', 'text/active/tertiary', 1],
  [{ disabled: true }, 'fill/inactive/primary', 'border/inactive/primary', 'text/inactive/tertiary', 0],
  [{ active: true, disabled: true }, 'fill/inactive/primary', 'border/inactive/primary', 'text/inactive/tertiary', 0]
])('a chip with %j', (props, fill, border, text, presses) => {
  const onPress = jest.fn()
  render(
    <Chip {...props} testID="chip" style={{ margin: 4 }} onPress={onPress}>
      <Chip.Text>Freehold</Chip.Text>
    </Chip>
  )
  expect(styleOf(screen.getByTestId('chip'))).toMatchObject({
    backgroundColor: color(fill),
    borderColor: color(border),
    borderWidth: 1,
    paddingVertical: 7,
    paddingHorizontal: 15,
    margin: 4
  })
  expect(styleOf(screen.getByText('Freehold')).color).toBe(color(text))
  fireEvent.press(screen.getByText('Freehold'))
  expect(onPress).toHaveBeenCalledTimes(presses)
})

it('truncates a long label to plain text, and keeps a short one unchanged', () => {
  render(
    <Chip>
      <Chip.Text testID="short">
        Rooms: <Text testID="count">{3}</Text>
      </Chip.Text>
      <Chip.Text testID="long" color="text/error/primary">
        <Text>Function room with a kitchen</Text> and a terrace
      </Chip.Text>
    </Chip>
  )
  screen.getByTestId('count')
  expect(screen.getByTestId('long')).toHaveTextContent('Function room with a kitche...')
  expect(styleOf(screen.getByTestId('long')).color).toBe(color('text/error/primary'))
})
