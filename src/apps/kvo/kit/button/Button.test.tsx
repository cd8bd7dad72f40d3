import { fireEvent, render, screen } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { DefaultTheme } from '../theme/createTheme'
import { Button } from './Button'

const { buttonStyle } = DefaultTheme
const title = { name: 'Send' }

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a throttled button ignores quick presses, even if its handler changes, and calls the latest handler', () => {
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
])('ignores presses and has the right style: %p', (props, expectedStyle) => {
  const press = jest.fn()
  render(<Button id="send" title={title} onPress={press} {...props} />)
  fireEvent.press(screen.getByTestId('test-send'))
  expect(press).not.toHaveBeenCalled()
  expect(screen.getByTestId('test-send')).toHaveStyle(expectedStyle.container)
  expect(screen.getByText('Send')).toHaveStyle({ color: expectedStyle.title.color })
})

test('on Android, the view that clips the ripple gets the placement styles', () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  render(<Button id="send" title={title} style={{ marginTop: 16, borderRadius: 20, opacity: 0.5 }} />)
  const button = screen.getByTestId('test-send')
  expect(button).toHaveStyle({ borderRadius: 20, opacity: 0.5 })
  expect(button).not.toHaveStyle({ marginTop: 16 })
  expect(screen.toJSON()).toHaveStyle({ marginTop: 16, borderRadius: 20, overflow: 'hidden' })
  jest.restoreAllMocks()
})
