import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { init } from '../base/texts/init'
import { FeatureToggleProvider } from '../stores/flags/useFeatureToggle'
import { ActionButtonsFooter } from './ActionButtonsFooter'
import { loadIcons } from './icons/Icon'
import { KvoPublishWidget } from './KvoPublishWidget'

beforeAll(() => Promise.all([init(), loadIcons()]))

const Stack = createNativeStackNavigator()

test('the main action works unless it is disabled or loading', () => {
  const confirm = jest.fn()
  const renderFooter = (state: object) => (
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Upgrade">
          {() => (
            <ActionButtonsFooter
              firstButtonRemove
              secondButtonTitle="Confirm"
              secondButtonOnPress={confirm}
              {...state}
            />
          )}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  )
  render(renderFooter({ secondButtonDisabled: true }))
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }))
  expect(confirm).not.toHaveBeenCalled()
  screen.rerender(renderFooter({}))
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }))
  expect(confirm).toHaveBeenCalledTimes(1)
  screen.rerender(renderFooter({ loading: true }))
  expect(screen.queryByRole('button', { name: 'Confirm' })).toBeNull()
  expect(screen.getByRole('progressbar')).toBeTruthy()
})

test.each([
  [0, false, 'Ad credits: 1'],
  [3, false, 'Ad credits: 3'],
  [3, true, undefined],
  [null, false, undefined]
])('with a cost of %s and loading %s, publishing on both costs %s', (cost, isLoading, text) => {
  render(
    <FeatureToggleProvider value={{}}>
      <KvoPublishWidget
        isPostCrossListing={false}
        onEnableCrossListing={() => undefined}
        costPostCrossListing={cost}
        isCostPostCrossListingLoading={isLoading}
      />
    </FeatureToggleProvider>
  )
  expect(screen.queryByText(/Ad credits/)?.props.children).toBe(text)
  expect(screen.queryAllByRole('progressbar')).toHaveLength(isLoading ? 1 : 0)
})
