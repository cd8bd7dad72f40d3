import '../../shell/signedIn'
import { inKelvaro } from '@sandbox/testing/inKelvaro'
import { act, render, screen } from '@testing-library/react-native'
import { AppStore } from '../../stores/AppStore'
import { GalleryTooltip } from './GalleryTooltip'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

test('the tip disappears for good after three seconds, but returns if the agent left earlier', () => {
  const store = new AppStore()
  const open = () => render(<GalleryTooltip />, { wrapper: inKelvaro(store) })
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time))

  open()
  pass(2900)
  screen.unmount()
  pass(2900)
  open()
  screen.getByTestId('floorplan-tooltip')
  pass(3000)
  expect(screen.queryByTestId('floorplan-tooltip')).toBeNull()
  screen.unmount()
  open()
  expect(screen.queryByTestId('floorplan-tooltip')).toBeNull()
})
