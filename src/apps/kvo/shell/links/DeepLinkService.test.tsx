import { scriptUpdates } from '@platform/app/scriptUpdates'
import { incomingLinks } from '@platform/links/incomingLinks'
import { asyncStore } from '@platform/storage/asyncStore'
import { prepareProtectedStores } from '@platform/storage/protectedStore'
import { analyticsClient } from '@platform/vendors/analytics'
import { allowReports } from '@sandbox/testing/allowReports'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { act, render, screen } from '@testing-library/react-native'
import { getNetworkStateAsync } from 'expo-network'
import type { ReactElement, ReactNode } from 'react'
import { Text } from 'react-native'
import * as build from '../../base/constants/build'
import { LOCALIZATION_CONFIG } from '../../base/constants/localization'
import * as screenNames from '../../base/constants/screenNames'
import { alertDialogContext } from '../../base/contexts/useAlertDialog'
import { idAsText, localeContext } from '../../base/contexts/useLocalize'
import { NavigationService } from '../../base/navigation/NavigationService'
import store, { addStores } from '../../stores/AppStore'
import { StoreProvider } from '../../stores/StoreProvider'
import { DeepLinkService } from './DeepLinkService'

const { DeepLinks, FirebaseDynamicLinks, DLNav } = DeepLinkService

freshSandbox()
jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] })
allowReports()
const reload = jest.spyOn(scriptUpdates, 'reload').mockResolvedValue(undefined)
const track = jest.spyOn(analyticsClient(), 'track').mockResolvedValue(undefined)
const observe = jest.spyOn(incomingLinks, 'observe')

let opened: [string, object?][]
const alerts: object[] = []

const wait = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds))

/** Waits for responses, for which it isn't enough to advance the timers. */
async function settle() {
  for (let turn = 0; turn < 20; turn++) {
    await act(() => new Promise<void>(resolve => setImmediate(resolve)))
    await wait()
  }
}

const receiveLink = async (url: string) => {
  act(() => {
    for (const [listener] of observe.mock.calls) listener(url)
  })
  await settle()
}

const signIn = async () => {
  await act(() => store.auth.login({ username: 'agent.sg@example.com', password: 'Dorvelle1', grant_type: 'password' }))
}
const mountHome = () =>
  act(() => {
    store.features.offLoading()
    store.dashboard.isDashboardMounted = true
  })

const Providers = ({ children }: { children: ReactNode }) => (
  <StoreProvider>
    <localeContext.Provider value={{ formatMessage: idAsText, locale: 'en' }}>
      <alertDialogContext.Provider value={{ show: alert => alerts.push(alert), close() {} }}>
        {children}
      </alertDialogContext.Provider>
    </localeContext.Provider>
  </StoreProvider>
)
const start = async (element: ReactElement) => {
  render(element, { wrapper: Providers })
  await settle()
}

beforeEach(async () => {
  await prepareProtectedStores()
  await store.restored
  store.clearStore()
  store.features.onLoading()
  await asyncStore.removeItem('DEEP_LINK')
  jest.clearAllMocks()
  alerts.length = 0
  opened = []
  addStores({ listings: { make: () => ({ isPressedOnNotification: false, clear() {} }) } } as never)
  NavigationService.setTopLevelNavigator({
    addListener: () => () => undefined,
    getCurrentRoute: () => undefined,
    getRootState: () => ({ key: 'root', routes: [{}], routeNames: Object.values(screenNames) }) as never,
    dispatch: (action: unknown) => {
      const { payload } = action as { payload: { name: string; params?: object } }
      opened.push(payload.params ? [payload.name, payload.params] : [payload.name])
    }
  } as never)
})

const listings = ['Listings', { queryParams: { a: '1' } }]

test('follows a link at once if the home screen is there', async () => {
  await signIn()
  mountHome()
  await start(<DeepLinks />)
  await receiveLink('/listing?a=1')
  expect(opened).toEqual([listings])
  expect(store.listings.isPressedOnNotification).toBe(true)
})

test('a link from before the sign-in waits for the home screen, and is followed once', async () => {
  await start(<DeepLinks />)
  await receiveLink('/listing?b=0')
  await receiveLink('/listing?a=1')
  expect(opened).toEqual([])
  await signIn()
  expect(opened).toEqual([])
  mountHome()
  await settle()
  expect(opened).toEqual([listings])
  act(() => store.features.onLoading())
  mountHome()
  await settle()
  expect(opened).toHaveLength(1)
})

test.each(['{"url":', 'null', '7', '{"url":7}'])('drops the invalid saved link %s', async text => {
  await asyncStore.setItem('DEEP_LINK', text)
  await signIn()
  mountHome()
  await start(<DeepLinks />)
  expect([opened, await asyncStore.getItem('DEEP_LINK')]).toEqual([[], null])
})

test('a saved link isn’t followed for another agent, nor once it is old', async () => {
  await signIn()
  await start(<DeepLinks />)
  await receiveLink('/listing?a=1')
  act(() => store.clearStore())
  await act(() => store.auth.login({ username: 'new.sg@example.com', password: 'Dorvelle1', grant_type: 'password' }))
  mountHome()
  await settle()
  expect(opened).not.toContainEqual(listings)

  act(() => store.clearStore())
  act(() => store.features.onLoading())
  await receiveLink('/listing?a=1')
  await wait(16 * 60_000)
  await signIn()
  mountHome()
  await settle()
  expect(opened).not.toContainEqual(listings)
})

test('the link that opened the app is followed once, a second after the home screen appears', async () => {
  await signIn()
  await start(<DeepLinks initialDeepLink={{ url: '/listing?a=1' }} />)
  await wait(5000)
  mountHome()
  await wait(999)
  expect(opened).toEqual([])
  await wait(1)
  await settle()
  expect(opened).toEqual([listings])
  act(() => store.dashboard.clear())
  mountHome()
  await wait(5000)
  expect(opened).toHaveLength(1)
})

test('the link that opened the app isn’t followed again after a change of language', async () => {
  const opening = <DeepLinks initialDeepLink={{ url: '/listing?a=1' }} />
  const restart = async () => {
    await act(() => store.appState.changeLocale('en'))
    screen.unmount()
    await start(opening)
    await wait(1000)
    await settle()
  }
  await start(opening)
  await signIn()
  await restart()
  expect(opened).toEqual([])
  mountHome()
  await wait(1000)
  await settle()
  expect(opened).toEqual([listings])
  await restart()
  await restart()
  expect(opened).toHaveLength(1)

  // Another day, the same link opens the app again.
  screen.unmount()
  await start(opening)
  await wait(1000)
  await settle()
  expect(opened).toHaveLength(2)
})

test('a sign-out forgets the link that was followed, but not a pending one', async () => {
  const forget = jest.spyOn(incomingLinks, 'clearLink')
  await signIn()
  await start(<DeepLinks initialDeepLink={{ url: '/listing?a=1' }} />)
  act(() => store.clearStore())
  expect(forget).not.toHaveBeenCalled()
  await signIn()
  mountHome()
  await wait(1000)
  await settle()
  expect(opened.at(-1)).toEqual(listings)
  act(() => store.clearStore())
  expect(forget).toHaveBeenCalledTimes(1)
})

test('a later link replaces the one that opened the app', async () => {
  await start(<DeepLinks initialDeepLink={{ url: '/listing?b=0' }} />)
  await receiveLink('/listing?a=1')
  await signIn()
  mountHome()
  await settle()
  await wait(5000)
  expect(opened).toEqual([listings])
})

test('dynamic links are only followed by their own listener, and dropped before the sign-in', async () => {
  const link = `https://links.dorvelle.example/?link=${encodeURIComponent('/listing?a=1')}`
  await start(
    <>
      <FirebaseDynamicLinks />
      <DeepLinks />
    </>
  )
  await receiveLink(link)
  await signIn()
  mountHome()
  await settle()
  expect(opened).toEqual([])
  await receiveLink(link)
  expect(opened).toEqual([listings])
  expect(store.listings.isPressedOnNotification).toBe(false)
})

describe('without dynamic links', () => {
  const app = <DLNav renderApp={() => <Text>The app</Text>} />

  test('the app waits until its opening link is known, even if reading it fails', async () => {
    jest.spyOn(incomingLinks, 'getInitialLink').mockRejectedValueOnce(new Error('unknown'))
    render(app, { wrapper: Providers })
    expect(screen.queryByText('The app')).toBeNull()
    await settle()
    expect(screen.getByText('The app')).toBeTruthy()
  })

  test('links are only followed while the agent is signed in', async () => {
    await start(app)
    await receiveLink('/listing?b=0')
    await signIn()
    await receiveLink('/listing?a=1')
    expect(opened).toEqual([listings])
  })
})

test('tracks the campaign of a link, and nothing else from it', async () => {
  await signIn()
  mountHome()
  await start(<DeepLinks />)
  track.mockClear()
  await receiveLink('/listing?utm_source=mail&utm_campaign=May%20sale&token=secret')
  await receiveLink('/listing?a=1')
  expect(track.mock.calls).toEqual([['campaign_link_opened', { source: 'mail', campaign: 'May sale' }]])
})

describe('links of UI tests', () => {
  const account = 'username=agent.sg@example.com&password=Dorvelle1'
  const link = (parameters: string) => `dorvelle://automation/?link=/listing?a=1&${parameters}`

  afterEach(() => {
    LOCALIZATION_CONFIG.supported = ['en']
    store.appState.locale = 'en'
    store.configs.setConfigs({})
  })

  test('sign in, and are followed without the credentials', async () => {
    await start(<DeepLinks />)
    await receiveLink(link(`${account}&env=INTEGRATION&theme=default`))
    expect(store.auth.isLoggedIn).toBe(true)
    expect(store.configs.getConfigs('en')?.ENV_SELECT).toBe('Integration')
    expect(store.appState).toMatchObject({ isAutomationMode: true, isLoading: false, theme: 'default' })
    expect(opened.map(([name]) => name)).toEqual(['LoginStack', 'MainModals'])
    await wait(500)
    expect(opened.slice(2)).toEqual([
      ['Listings', { queryParams: expect.objectContaining({ a: '1', env: 'INTEGRATION' }) }]
    ])
    const recorded = JSON.stringify([opened, track.mock.calls, await asyncStore.getItem('DEEP_LINK')])
    expect(recorded).not.toMatch(/Dorvelle1|agent\.sg/)

    mountHome()
    await receiveLink('/listing?a=1')
    expect(store.appState.isAutomationMode).toBe(false)
  })

  test('restart the app to change the language, and are kept for afterwards', async () => {
    LOCALIZATION_CONFIG.supported = ['en', 'th']
    await start(<DeepLinks />)
    await receiveLink(link(`${account}&locale=th`))
    expect([store.auth.isLoggedIn, store.appState.locale, reload.mock.calls.length]).toEqual([true, 'th', 1])
    const saved = await asyncStore.getItem('DEEP_LINK')
    expect(saved).toContain('/listing?a=1')
    expect(saved).not.toMatch(/Dorvelle1|agent\.sg/)
  })

  test.each([
    ['env=staging&username=a&password=', { title: 'Alert', description: 'Can not save endpoint!' }],
    ['username=developer.sg@example.com&password=Dorvelle1', { title: 'login.unsupported_account_type' }],
    ['username=agent.sg@example.com&password=wrong', { title: 'common.error' }]
  ])('show an alert for %s', async (parameters, alert) => {
    await start(<DeepLinks />)
    await receiveLink(link(parameters))
    expect(alerts).toEqual([expect.objectContaining(alert)])
    expect([store.auth.isLoggedIn, store.appState.isLoading, opened]).toEqual([false, false, []])
  })

  test('open the screen for the code if the account needs one', async () => {
    await start(<DeepLinks />)
    await receiveLink(link('username=codes.sg@example.com&password=Dorvelle1'))
    expect([opened, store.appState.isLoading]).toEqual([[['Mfa']], false])
  })

  test('don’t leave the global loader open without a connection', async () => {
    jest.mocked(getNetworkStateAsync).mockResolvedValueOnce({ isConnected: false })
    await start(<DeepLinks />)
    await receiveLink(link(account))
    expect([store.auth.isLoggedIn, store.appState.isLoading]).toEqual([false, false])
  })

  test('are ignored by public builds', async () => {
    const isInternal = jest.replaceProperty(build, 'isInternal', false)
    await start(
      <>
        <DeepLinks />
        <FirebaseDynamicLinks />
      </>
    )
    const wrapped = `https://links.dorvelle.example/?link=${encodeURIComponent(link(account))}`
    await receiveLink(link(`${account}&env=staging`))
    await receiveLink(wrapped)
    expect([store.auth.isLoggedIn, store.appState.isAutomationMode]).toEqual([false, false])
    expect(await asyncStore.getItem('DEEP_LINK')).toBeNull()
    await signIn()
    mountHome()
    await receiveLink(link(account))
    await receiveLink(wrapped)
    expect(opened).toEqual([])
    isInternal.restore()
  })
})
