import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { showAlert } from '../../base/dialogs/showAlert'
import { Dialogs } from './Dialogs'

/** Opens the dialog as in a browser. The rest of the test runs as an iPhone. */
const openDialog = (...question: Parameters<typeof showAlert>) =>
  act(() => {
    const system = jest.replaceProperty(Platform, 'OS', 'web')
    showAlert(...question)
    system.restore()
  })

test('browsers show one dialog at a time, and each button works once', () => {
  const [leave, dismiss] = [jest.fn(), jest.fn()]
  render(<Dialogs />)
  openDialog('Log out?', 'You can come back.', [
    { text: 'YES', onPress: leave },
    { text: 'NO', style: 'cancel' }
  ])
  openDialog('', 'Saved', undefined, { cancelable: true, onDismiss: dismiss })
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
  ['presses “Cancel”', [{ text: 'NO', style: 'cancel' as const }, { text: 'YES' }], 'NO'],
  ['presses the only button', [{ text: 'OK' }], 'OK'],
  ['does nothing without a “Cancel” button', [{ text: 'ONE' }, { text: 'BOTH' }], undefined]
])('Escape %s', (_, buttons, expected) => {
  const press = jest.fn()
  render(<Dialogs />)
  const dialogButtons = buttons.map(button => ({ ...button, onPress: () => press(button.text) }))
  openDialog('Which?', '', dialogButtons, { cancelable: false })
  act(() => fireEvent(screen.UNSAFE_getByProps({ accessibilityViewIsModal: true }), 'accessibilityEscape'))
  expect(press.mock.calls).toEqual(expected ? [[expected]] : [])
  expect(screen.queryAllByTestId('alert-dialog')).toHaveLength(expected ? 0 : 1)
  if (!expected) fireEvent.press(screen.getByText('ONE'))
})
