import '../../../shell/signedIn'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { signedInStore } from '@sandbox/testing/signedInStore'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { NEW_LEAD_EVENT_ID } from '../../../base/constants/leads'
import { localeContext } from '../../../base/contexts/useLocalize'
import type { AppStore } from '../../../stores/AppStore'
import { StoreProvider } from '../../../stores/StoreProvider'
import { LeadsScreen } from './LeadsScreen'

const sandbox = freshSandbox()
const Stack = createNativeStackNavigator()
const texts = { locale: 'en' as const, formatMessage: ({ id }: { id: string }) => id }
const settled = () => act(() => new Promise(resolve => setTimeout(resolve, 150)))

let store: AppStore
async function open(params?: object, username?: string) {
  store = await signedInStore(username)
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <StoreProvider value={store}>
        <localeContext.Provider value={texts}>
          <NavigationContainer initialState={{ routes: [{ name: 'Leads', params }] }}>
            <Stack.Navigator>
              <Stack.Screen name="Leads" component={LeadsScreen} />
            </Stack.Navigator>
          </NavigationContainer>
        </localeContext.Provider>
      </StoreProvider>
    </SafeAreaInsetsContext>
  )
  await settled()
}

test('an agent without leads is told what brings them, and has nothing to filter', async () => {
  await open(undefined, 'new.sg@example.com')
  screen.getByText('lead.empty_result_desc')
  expect(screen.getByTestId('test-filter-button')).toBeDisabled()
})

test('a link with filters replaces those that were set; a press on a chip narrows further', async () => {
  await open({ filters: [{ 'lead-quality': ['WARM'] }, { status: [] }] })
  expect(store.leads.filters['lead-quality']).toEqual(['WARM'])
  fireEvent.press(screen.getByTestId('test-lead.filter.status.unread'))
  await settled()
  expect(store.leads.totalFilterCount).toBe(2)
  const shown = store.leads.data.flatMap(({ data }) => data)
  expect(new Set(shown.map(({ quality, isRead }) => `${quality} ${isRead}`))).toEqual(new Set(['WARM false']))
})

test('a new lead waits behind a button until the agent wants it', async () => {
  await open()
  const before = store.leads.data
  const body = JSON.stringify({ agent: 'agent.sg@example.com', name: 'Dana' })
  await sandbox().fetch(new Request('http://localhost:4010/_sandbox/leads', { method: 'POST', body }))
  act(() => DeviceEventEmitter.emit(NEW_LEAD_EVENT_ID, { leadId: 'new', consumerName: 'Dana' }))
  await settled()
  expect(store.leads.data).toBe(before)
  fireEvent.press(screen.getByTestId('test-leads-show-new'))
  await settled()
  expect(store.leads.data[0]?.data[0]?.consumerName).toBe('Dana')
  expect(screen.queryByTestId('test-leads-show-new')).toBeNull()
})
