import '../../shell/signedIn'
import { clipboard } from '@platform/clipboard'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { signedInStore } from '@sandbox/testing/signedInStore'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { BottomSheetDestination } from '../../kit/bottom-sheet/BottomSheetDestination'
import { Destination } from '../../kit/bottom-sheet/Destination'
import { GatewayProvider } from '../../kit/bottom-sheet/Gateway'
import { getContactNumber } from '../../kit/support/contacts'
import { StoreProvider } from '../../stores/StoreProvider'
import { AccountManagerInfoModal } from './AccountManagerInfoModal'

const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 }
}
const sandbox = freshSandbox()

test.each([
  ['the account manager', false],
  ['customer care for whoever has none', true]
])('the sheet gives the number of %s, to be copied', async (_, isUnknown) => {
  const store = await signedInStore('agent.sg@example.com')
  if (isUnknown) sandbox().faults.plan({ path: '/billing-selfserve', kind: '404' })
  const write = jest.spyOn(clipboard, 'write').mockResolvedValue()
  render(
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <StoreProvider value={store}>
        <GatewayProvider>
          <AccountManagerInfoModal isVisible onClosePress={jest.fn()} />
          <BottomSheetDestination destination={Destination.App} />
        </GatewayProvider>
      </StoreProvider>
    </SafeAreaProvider>
  )
  const number = (await screen.findByTestId('test-account-manager-phone')).props.children
  expect(number).toBe(isUnknown ? getContactNumber() : store.accountManager.cachedAccountManagerDetails?.mobile)
  await act(async () => fireEvent.press(screen.getByTestId('test-account-manager-phone-copy')))
  expect(write).toHaveBeenCalledWith(number)
  screen.getByTestId('pack-upgrade-screen-contact-info-toast')
})
