/*
 * Checks the card, header and body of the kelvaro Modal as rendered. The style tests find elements
 * by test ID and compare flattened styles, so it doesn't matter whether a component passes an
 * array or one object. Expected colours are looked up in a Vimble with default settings, while
 * sizes such as 16 and 24 are written out.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet, Text, type TextStyle, type ViewStyle, Modal as Window } from 'react-native'
import { Modal } from '../packages/kelvaro/Modal'
import { Vimble } from '../theme/Vimble'

const { color } = Vimble.create()
const styleOf = (testID: string) =>
  StyleSheet.flatten(screen.getByTestId(testID).props.style as ViewStyle & TextStyle) as ViewStyle & TextStyle

it('renders the card with its default look, or with the caller’s', () => {
  render(
    <>
      <Modal testID="card" />
      <Modal testID="own" backgroundColor="surface" borderRadius="small" borderWidth={1} />
    </>
  )
  expect(styleOf('card')).toMatchObject({ backgroundColor: color('fill/neutral/secondary'), borderRadius: 24 })
  expect(styleOf('card').borderWidth).toBeUndefined()
  // Root spreads the caller's props after its own defaults, so the caller's win.
  expect(styleOf('own')).toMatchObject({ backgroundColor: color('surface'), borderRadius: 8, borderWidth: 1 })
})

it('keeps the look of the header, but lets its title be styled', () => {
  // Header's type takes only children. The cast gets these extra props past the compiler, to show
  // that they are dropped at run time.
  const header = { testID: 'header', style: { padding: 0 } } as object
  render(
    <Modal.Header {...header}>
      <Modal.Header.Title testID="plain">Photos</Modal.Header.Title>
      <Modal.Header.Title testID="changed" typography="label/s" color="text/error/primary">
        Photos
      </Modal.Header.Title>
    </Modal.Header>
  )
  expect(screen.queryByTestId('header')).toBeNull()
  // The root is the header's own view. Had the style been passed on, its padding would be 0.
  expect(StyleSheet.flatten(screen.root.props.style as ViewStyle).padding).toBe(16)
  expect(styleOf('plain')).toMatchObject({ fontSize: 20, color: color('text/active/tertiary') })
  expect(styleOf('changed')).toMatchObject({ fontSize: 14, color: color('text/error/primary') })
})

it('reports a press on the close button, but doesn’t close itself', () => {
  const onPress = jest.fn()
  render(
    <Modal>
      <Modal.Header.Button testID="close" onPress={onPress} />
      <Modal.Header.Button testID="near" hitSlop={4} />
    </Modal>
  )
  fireEvent.press(screen.getByTestId('close'))
  expect(onPress).toHaveBeenCalledTimes(1)
  expect(screen.getByTestId('close').props.hitSlop).toBe(24)
  expect(screen.getByTestId('near').props.hitSlop).toBe(4)
})

it('pads the body unless the caller removes the padding', () => {
  render(
    <>
      <Modal.Body testID="body" style={{ gap: 8 }} />
      <Modal.Body testID="flush" style={{ padding: undefined }} />
    </>
  )
  expect(styleOf('body')).toEqual({ padding: 16, gap: 8 })
  // An undefined value still overrides the default of 16 when styles are flattened.
  expect(styleOf('flush').padding).toBeUndefined()
})

it.each([
  [undefined, 0],
  [false, 0],
  [true, 1]
])('with `useModal` %s it opens %i windows', (useModal, windows) => {
  render(
    <Modal useModal={useModal}>
      <Text>Card</Text>
    </Modal>
  )
  screen.getByText('Card')
  // The card's text is found in all three cases; only the window around it depends on `useModal`.
  expect(screen.UNSAFE_queryAllByType(Window)).toHaveLength(windows)
})
