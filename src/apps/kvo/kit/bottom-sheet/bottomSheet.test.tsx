import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { BottomSheet } from './BottomSheet'
import { BottomSheetDestination } from './BottomSheetDestination'
import { Destination } from './Destination'
import { GatewayProvider } from './Gateway'

jest.useFakeTimers()
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))

const onHideRequest = jest.fn()
const onAnimationEnd = jest.fn()
beforeEach(jest.clearAllMocks)

const Screen = ({
  isVisible = true,
  text = 'Sort by',
  into
}: {
  isVisible?: boolean
  text?: string
  into?: Destination
}) => (
  <SafeAreaInsetsContext.Provider value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
    <GatewayProvider>
      <BottomSheet
        isVisible={isVisible}
        destination={into}
        renderHeader={() => <Text>Header</Text>}
        onHideRequest={onHideRequest}
        onAnimationEnd={onAnimationEnd}
      >
        <Text>{text}</Text>
      </BottomSheet>
      <BottomSheetDestination />
      <BottomSheetDestination destination={Destination.MainModals} />
    </GatewayProvider>
  </SafeAreaInsetsContext.Provider>
)

test('a sheet is in its destination, updates with its screen, and stays until it is closed', async () => {
  render(<Screen />)
  await wait(400)
  screen.getByText('Sort by')
  screen.rerender(<Screen text="Filter by" />)
  screen.getByText('Filter by')

  screen.rerender(<Screen isVisible={false} />)
  await wait(250)
  screen.getByText('Header')
  expect(onAnimationEnd).not.toHaveBeenCalled()
  await wait(100)
  expect(screen.queryByText('Header')).toBeNull()
  expect(onAnimationEnd).toHaveBeenCalledTimes(1)
  expect(onHideRequest).not.toHaveBeenCalled()
})

test('a sheet’s close button hides it and calls back once', async () => {
  render(<Screen into={BottomSheet.destination.MainModals} />)
  await wait(400)
  fireEvent.press(screen.getByTestId('test-bottom-sheet-hide'))
  // The screen may set `isVisible` to false later.
  await wait(400)
  expect(onHideRequest).toHaveBeenCalledTimes(1)
  screen.rerender(<Screen into={BottomSheet.destination.MainModals} isVisible={false} />)
  await wait(400)
  expect(screen.queryByText('Sort by')).toBeNull()
  expect(onAnimationEnd).toHaveBeenCalledTimes(1)
})

test('a sheet that is hidden before it came up leaves nothing behind', async () => {
  render(<Screen />)
  screen.rerender(<Screen isVisible={false} />)
  await wait(400)
  expect(screen.queryByText('Sort by')).toBeNull()
})

test('a sheet without a mounted destination is not rendered', async () => {
  render(<Screen />)
  await wait(400)
  screen.getByText('Sort by')
  screen.rerender(<Screen into={Destination.Login} />)
  await wait(400)
  expect(screen.queryByText('Sort by')).toBeNull()
})
