import { fireEvent, render, screen } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { DefaultTheme } from '../theme/createTheme'
import { Button } from './Button'

const { buttonStyle } = DefaultTheme
const title = { name: 'Send' }

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a throttled button drops hurried presses, also when its handler has changed, and calls the newest handler', () => {
  const first = jest.fn()
  const second = jest.fn()
  render(<Button id="send" withThrottle title={title} onPress={first} />)
  fireEvent.press(screen.getByTestId('test-send'), 'event')
  expect(first).toHaveBeenCalledWith('event')

  screen.rerender(<Button id="send" withThrottle title={title} onPress={second} />)
  jest.advanceTimersByTime(200)
  fireEvent.press(screen.getByTestId('test-send'))
  jest.advanceTimersByTime(250)
  fireEvent.press(screen.getByTestId('test-send'))
  expect(second).not.toHaveBeenCalled()

  jest.advanceTimersByTime(150)
  fireEvent.press(screen.getByTestId('test-send'))
  expect(second).toHaveBeenCalledTimes(1)
  expect(first).toHaveBeenCalledTimes(1)
})

test.each([
  [{ disabled: true }, buttonStyle.disabled],
  [{ disabled: true, isPrimary: true }, buttonStyle.primaryDisabled],
  [{ isLoading: true, type: Button.types.Tertiary }, buttonStyle.tertiary]
])('with %p it takes no presses and looks the part', (props, look) => {
  const press = jest.fn()
  render(<Button id="send" title={title} onPress={press} {...props} />)
  fireEvent.press(screen.getByTestId('test-send'))
  expect(press).not.toHaveBeenCalled()
  expect(screen.getByTestId('test-send')).toHaveStyle(look.container)
  expect(screen.getByText('Send')).toHaveStyle({ color: look.title.color })
})

test('on Android the view that cuts the ripple off takes the place, and the button the rest', () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  render(<Button id="send" title={title} style={{ marginTop: 16, borderRadius: 20, opacity: 0.5 }} />)
  const button = screen.getByTestId('test-send')
  expect(button).toHaveStyle({ borderRadius: 20, opacity: 0.5 })
  expect(button).not.toHaveStyle({ marginTop: 16 })
  expect(screen.toJSON()).toHaveStyle({ marginTop: 16, borderRadius: 20, overflow: 'hidden' })
  jest.restoreAllMocks()
})
