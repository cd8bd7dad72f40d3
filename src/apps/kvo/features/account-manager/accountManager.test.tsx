import '../../shell/signedIn'
import { clipboard } from '@platform/device/clipboard'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { inKelvaro } from '@sandbox/testing/inKelvaro'
import { signedInStore } from '@sandbox/testing/signedInStore'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { getContactNumber } from '../../kit/support/contacts'
import { AccountManagerInfoModal } from './AccountManagerInfoModal'

const sandbox = freshSandbox()

test.each([
  ['the account manager', false],
  ['customer care if there is none', true]
])('the sheet shows the number of %s, to be copied', async (_, isUnknown) => {
  const store = await signedInStore('agent.sg@example.com')
  if (isUnknown) sandbox().faults.plan({ path: '/billing-selfserve', kind: '404' })
  const write = jest.spyOn(clipboard, 'write').mockResolvedValue()
  render(<AccountManagerInfoModal isVisible onClosePress={jest.fn()} />, { wrapper: inKelvaro(store) })
  const number = (await screen.findByTestId('test-account-manager-phone')).props.children
  expect(number).toBe(isUnknown ? getContactNumber() : store.accountManager.cachedAccountManagerDetails?.owner?.mobile)
  await act(async () => fireEvent.press(screen.getByTestId('test-account-manager-phone-copy')))
  expect(write).toHaveBeenCalledWith(number)
  screen.getByTestId('pack-upgrade-screen-contact-info-toast')
})
