import { fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { Snackbar } from './Snackbar'

const within = (bottom: number, bar: React.ReactElement) => (
  <SafeAreaInsetsContext.Provider value={{ top: 0, right: 0, bottom, left: 0 }}>{bar}</SafeAreaInsetsContext.Provider>
)

test.each([
  [0, 8],
  [4, 4],
  [34, 34]
])('with a bottom inset of %d, it is %d above the edge, and off-screen while hidden', (inset, bottom) => {
  render(within(inset, <Snackbar id="bar" visible message="Saved" style={{ left: 30 }} />))
  expect(screen.getByTestId('test-bar')).toHaveStyle({ bottom, left: 30 })
  screen.rerender(within(inset, <Snackbar id="bar" message="Saved" style={{ left: 30 }} />))
  const bar = screen.getByTestId('test-bar', { includeHiddenElements: true })
  expect(bar).toHaveStyle({ position: 'absolute', bottom: -50 })
  expect(bar).not.toHaveStyle({ left: 30 })
})

test('the whole bar and its action can be pressed', () => {
  const press = jest.fn()
  render(within(0, <Snackbar id="bar" visible message={() => 'Offline'} actionText="Retry" onActionPress={press} />))
  fireEvent.press(screen.getByText('Offline'))
  fireEvent.press(screen.getByTestId('test-bar-button'))
  expect(press).toHaveBeenCalledTimes(2)
})
