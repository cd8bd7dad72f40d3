import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { Sample } from '../examples/Sample'
import { Cancel } from '../icons/Cancel'
import { NavBar } from './NavBar'

const renderExample = (bar: ReactElement) =>
  render(
    <Sample>
      <SafeAreaInsetsContext.Provider value={{ top: 47, right: 0, bottom: 0, left: 0 }}>
        {bar}
      </SafeAreaInsetsContext.Provider>
    </Sample>
  )

it('leaves room for the status bar only with `safeArea`', () => {
  renderExample(<NavBar title="Watchlists" />)
  expect(screen.getByTestId('test-navbar-component')).toHaveStyle({ paddingTop: 0, borderBottomWidth: 0 })
  renderExample(<NavBar title="Watchlists" safeArea />)
  expect(screen.getByTestId('test-navbar-component')).toHaveStyle({ paddingTop: 47 })
})

it('its buttons have labels and call their handlers', () => {
  const [close, explain] = [jest.fn(), jest.fn()]
  renderExample(<NavBar type="title-caption" title="" rightIcon={Cancel} onRightIconPress={close} />)
  expect(screen.queryByRole('heading')).toBeNull()
  fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  expect(close).toHaveBeenCalledTimes(1)

  renderExample(<NavBar type="title-image" title="Stations" body="Choose a line." link="How?" onLinkPress={explain} />)
  fireEvent.press(screen.getByText('How?'))
  expect(explain).toHaveBeenCalledTimes(1)
})
