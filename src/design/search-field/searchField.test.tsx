import { fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet, type ViewStyle } from 'react-native'
import * as kelvaro from '../packages/kelvaro/SearchField'
import * as listingCreation from '../packages/listing-creation/SearchField'
import type { TextFieldProps } from '../text-field/createTextField'

const pressRow = jest.fn()
const clear = jest.fn()
const styleOf = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style as ViewStyle)

function draw({ SearchField }: typeof kelvaro, props: TextFieldProps) {
  render(
    <SearchField {...props}>
      <SearchField.InputLayout testID="row" onPress={pressRow}>
        <SearchField.InputLayout.Input testID="input" />
        <SearchField.InputLayout.ClearButton testID="clear" onPress={clear} />
      </SearchField.InputLayout>
    </SearchField>
  )
}

it.each([[undefined], [0]])('has no clear button at a length of %s', currentLength => {
  draw(kelvaro, { currentLength })
  expect(screen.queryByTestId('clear')).toBeNull()
})

it.each([
  [false, 1],
  [true, 0]
])('the clear button doesn’t press the row, and while disabled (%s) it works %d times', (disabled, times) => {
  clear.mockClear()
  draw(kelvaro, { currentLength: 3, disabled })
  fireEvent.press(screen.getByTestId('clear'))
  expect(clear).toHaveBeenCalledTimes(times)
  expect(pressRow).not.toHaveBeenCalled()
})

it('the clear button fills the end of the row, except in listing creation', () => {
  draw(kelvaro, { currentLength: 3 })
  expect(styleOf('row')).toMatchObject({ paddingHorizontal: 16, paddingEnd: 0, gap: 8 })
  expect(styleOf('row')).toHaveProperty('boxShadow')
  expect(styleOf('clear')).toMatchObject({ paddingEnd: 16, borderTopEndRadius: 100, borderBottomEndRadius: 100 })

  draw(listingCreation, { currentLength: 3 })
  expect(styleOf('row')).toMatchObject({ paddingHorizontal: 16, gap: 4 })
  expect(styleOf('row')).toHaveProperty('boxShadow')
  expect(styleOf('row')).not.toHaveProperty('paddingEnd')
  expect(styleOf('clear')).not.toHaveProperty('paddingEnd')
})

it('the content of a row can depend on its state', () => {
  const { SearchField } = kelvaro
  const follow = jest.fn(() => null)
  render(
    <SearchField disabled>
      <SearchField.InputLayout>{follow}</SearchField.InputLayout>
    </SearchField>
  )
  expect(follow).toHaveBeenLastCalledWith(expect.objectContaining({ disabled: true, pressed: false }))
})
