/*
 * Plays the parent of a `SlideUpSelect`: opens the sheet, selects an option, then hides it by a
 * rerender. The providers and the destination around it give the sheet a place to appear.
 */
import '../signedIn'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { BottomSheetDestination } from '../bottom-sheet/BottomSheetDestination'
import { Destination } from '../bottom-sheet/Destination'
import { GatewayProvider } from '../bottom-sheet/Gateway'
import { loadIcons } from '../icons/IconDorvelle'
import { SlideUpSelect } from './SlideUpSelect'

// Lets the test run the sheet's timers at once instead of waiting for them.
jest.useFakeTimers()
beforeAll(loadIcons)

test('reports a selection, even an empty code, and hiding the sheet does not cancel it', () => {
  const change = jest.fn()
  const close = jest.fn()
  const createExample = (isVisible: boolean) => (
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <GatewayProvider>
        <SlideUpSelect
          id="sort"
          title="Sort by"
          data={[
            { code: '', description: 'Newest' },
            { code: 'price', description: 'Price', subDescription: 'Low to high' }
          ]}
          value="price"
          isVisible={isVisible}
          onValueChange={change}
          onBackdropPress={close}
        />
        <BottomSheetDestination destination={Destination.App} />
      </GatewayProvider>
    </SafeAreaInsetsContext>
  )
  render(createExample(true))
  expect(screen.getByRole('radio', { name: /Price/ })).toBeChecked()
  fireEvent.press(screen.getByText('Newest'))
  // An empty code is falsy, so a check such as `if (code)` on the way would lose it.
  expect(change).toHaveBeenCalledWith('')
  screen.rerender(createExample(false))
  // Comes before the last two expectations, so that they also see what happens once the pending
  // timers have run.
  act(() => jest.runAllTimers())
  expect(screen.queryByText('Newest')).toBeNull()
  expect(close).not.toHaveBeenCalled()
})
