import { scriptUpdates } from '@platform/app/scriptUpdates'
import { asyncStore } from '@platform/storage/asyncStore'
import { prepareProtectedStores } from '@platform/storage/protectedStore'
import { expectConsoleMessage } from '@sandbox/testing/complaints'
import { runInAction } from 'mobx'
import { LOCALIZATION_CONFIG } from '../base/constants/localization'
import { AppStore } from './AppStore'
import { flushStores } from './persist'

const waitForWrites = async () => {
  await new Promise(resolve => setTimeout(resolve, 0))
  await flushStores()
}

async function start() {
  const { appState } = new AppStore()
  await waitForWrites()
  return appState
}

beforeAll(prepareProtectedStores)
beforeEach(() => asyncStore.removeItem('locale'))

test('hints and settings survive a restart, temporary state doesn’t', async () => {
  const before = await start()
  runInAction(() => {
    before.hasZephraOnboardingShown = true
    before.isLoading = true
  })
  await waitForWrites()
  const after = await start()
  expect([after.hasZephraOnboardingShown, after.isLoading]).toEqual([true, false])
})

test('a new language is saved before the app restarts; an unsupported one changes nothing', async () => {
  jest.replaceProperty(LOCALIZATION_CONFIG, 'supported', ['en', 'th'])
  const saved: unknown[] = []
  jest.spyOn(scriptUpdates, 'reload').mockImplementation(async () => {
    saved.push(JSON.parse((await asyncStore.getItem('locale')) ?? '{}').locale)
  })
  const state = await start()
  await state.changeLocale('th')
  await state.changeLocale('fr')
  expect(saved).toEqual(['th', 'th'])
})

test('texts typed before the sign-in survive a change of language, but no other restart', async () => {
  jest.replaceProperty(LOCALIZATION_CONFIG, 'supported', ['en', 'th'])
  jest.spyOn(scriptUpdates, 'reload').mockResolvedValue()
  const state = await start()
  runInAction(() => {
    state.loginDrafts.email = 'dana@example.com'
  })
  await waitForWrites()
  expect(await asyncStore.getItem('locale')).toBeNull()
  await state.changeLocale('th')
  expect([(await start()).loginDrafts, (await start()).loginDrafts]).toEqual([{ email: 'dana@example.com' }, {}])
})

test('invalid records leave the defaults', async () => {
  expectConsoleMessage('What was typed before the sign-in was not restored')
  await asyncStore.setItem('locale', '{"locale":')
  await asyncStore.setItem('login-drafts', '{"email":')
  expect(await start()).toMatchObject({ locale: 'en', loginDrafts: {} })
})

test('signing out resets the first screen, the metrics and the loader, but keeps the hints', async () => {
  const state = await start()
  runInAction(() => {
    state.hasRequestNotificationPermission = true
  })
  state.submitMetrics()
  state.isLoading = true
  state.clear()
  expect(state).toMatchObject({
    isLoading: false,
    initialRootStackRouteName: 'LoginStack',
    wasMetricsSubmitted: false,
    hasRequestNotificationPermission: true
  })
})
