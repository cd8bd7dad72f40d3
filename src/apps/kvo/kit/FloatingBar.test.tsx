import './signedIn'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { FloatingBar } from './FloatingBar'
import { Call } from './icons/Call'
import { Email } from './icons/Email'

test('a disabled action is hidden, and the others keep their index', () => {
  const press = jest.fn()
  const content = [
    { icon: Call, text: 'Call', disabled: true },
    { icon: Email, text: 'Email', uri: 'dana@example.com' }
  ]
  const bar = (actions: typeof content) => (
    <FloatingBar content={actions} onPress={(action, index) => () => press(action.uri, index)} />
  )
  render(bar(content))
  expect(screen.queryByText('Call')).toBeNull()
  fireEvent.press(screen.getByTestId('test-floating-bar-CTA-Email'))
  // A double press runs the action only once.
  fireEvent.press(screen.getByTestId('test-floating-bar-CTA-Email'))
  expect(press.mock.calls).toEqual([['dana@example.com', 1]])

  screen.rerender(bar(content.slice(0, 1)))
  expect(screen.toJSON()).toBeNull()
})
