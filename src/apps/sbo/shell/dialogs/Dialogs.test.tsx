import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { showAlert } from '../../base/dialogs/showAlert'
import { Dialogs } from './Dialogs'

test('browsers are asked one thing after the other, and each button works once', () => {
  jest.replaceProperty(Platform, 'OS', 'web')
  const [leave, dismiss] = [jest.fn(), jest.fn()]
  render(<Dialogs />)
  act(() => {
    showAlert('Log out?', 'You can come back.', [
      { text: 'YES', onPress: leave },
      { text: 'NO', style: 'cancel' }
    ])
    showAlert('', 'Saved', undefined, { cancelable: true, onDismiss: dismiss })
  })
  expect(screen.queryByText('Saved')).toBeNull()
  const yes = screen.getByText('YES')
  fireEvent.press(yes)
  fireEvent.press(yes)
  expect(leave).toHaveBeenCalledTimes(1)
  expect(screen.getByText('Saved')).toBeOnTheScreen()
  fireEvent.press(screen.getByRole('button'))
  expect(screen.queryByTestId('alert-dialog')).toBeNull()
  expect(dismiss).not.toHaveBeenCalled()
})

test.each([
  ['takes the way out of a question', [{ text: 'NO', style: 'cancel' as const }, { text: 'YES' }], 'NO'],
  ['reads a notice', [{ text: 'OK' }], 'OK'],
  ['answers no question that has no way out', [{ text: 'ONE' }, { text: 'BOTH' }], undefined]
])('Escape %s', (_, buttons, expected) => {
  jest.replaceProperty(Platform, 'OS', 'web')
  const press = jest.fn()
  render(<Dialogs />)
  const asked = buttons.map(button => ({ ...button, onPress: () => press(button.text) }))
  act(() => showAlert('Which?', '', asked, { cancelable: false }))
  act(() => fireEvent(screen.UNSAFE_getByProps({ accessibilityViewIsModal: true }), 'accessibilityEscape'))
  expect(press.mock.calls).toEqual(expected ? [[expected]] : [])
  expect(screen.queryAllByTestId('alert-dialog')).toHaveLength(expected ? 0 : 1)
  if (!expected) fireEvent.press(screen.getByText('ONE'))
})
