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
