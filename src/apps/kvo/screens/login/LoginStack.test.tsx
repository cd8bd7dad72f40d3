/*
 * Signs in through the rendered `LoginStack` with a real `AppStore`, from the password to the
 * code. The result is checked twice: in the call to the navigation service and in the state of the
 * store.
 */
import { prepareProtectedStores } from '@platform/protectedStore'
import { NavigationContainer } from '@react-navigation/native'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { localeContext } from '../../contexts/useLocalize'
import { NavigationService } from '../../navigation/NavigationService'
import { AppStore } from '../../stores/AppStore'
import { StoreProvider } from '../../stores/StoreProvider'
import { LoginStack } from './LoginStack'

jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'))
freshSandbox()

test('on phones an agent signs in with a code', async () => {
  await prepareProtectedStores()
  const store = new AppStore()
  await store.restored
  // Spy before rendering, so that no call is missed. The real method still runs.
  const replace = jest.spyOn(NavigationService, 'replace')
  render(
    <StoreProvider value={store}>
      <localeContext.Provider value={{ locale: 'en', formatMessage: ({ id }) => id }}>
        <NavigationContainer>
          <LoginStack />
        </NavigationContainer>
      </localeContext.Provider>
    </StoreProvider>
  )
  fireEvent.changeText(screen.getByTestId('test-username'), 'codes.sg@example.com')
  fireEvent.changeText(screen.getByTestId('test-password'), 'Dorvelle1')
  fireEvent(screen.getByTestId('test-password'), 'submitEditing')
  // The code entry appears only after the password step has finished, so wait for it.
  const code = await screen.findByTestId('test-code')
  // Nothing is pressed after this: typing the complete code, even with a space, is enough to send
  // it.
  act(() => fireEvent.changeText(code, '123 456'))
  await waitFor(() => expect(replace).toHaveBeenCalledWith('MainModals'))
  expect(store.auth.isLoggedIn).toBe(true)
})
