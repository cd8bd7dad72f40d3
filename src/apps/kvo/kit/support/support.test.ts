import { allowReports } from '@sandbox/testing/allowReports'
import '../signedIn'
import { crashReports } from '@platform/vendors/crashReports'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { signedInStore } from '@sandbox/testing/signedInStore'
import { getNetworkStateAsync } from 'expo-network'
import { NO_INTERNET_ERROR } from '../../base/constants/network'
import type { AppStore } from '../../stores/AppStore'
import { ErrorReporter } from './ErrorReporter'
import { FeedbackService } from './FeedbackService'

const reports = allowReports()

beforeEach(() => jest.clearAllMocks())

describe('requests', () => {
  const sandbox = freshSandbox()
  const offline = () => jest.mocked(getNetworkStateAsync).mockResolvedValueOnce({ isConnected: false })

  let store: AppStore
  beforeEach(async () => {
    store = await signedInStore()
  })

  const postFeedback = () =>
    new FeedbackService({
      comment: 'Too high',
      feedbackType: 'DISLIKE',
      product: 'unit-insights',
      appStateStore: store.appState,
      authStore: store.auth
    }).postFeedback()

  test('send feedback to the insights service with the agent’s ID', async () => {
    await postFeedback()
    const { path, query, body, headers } = sandbox().requests.at(-1)!
    expect([path, query]).toEqual(['/agent-insights/v2/feedback', { region: 'sg', locale: 'en' }])
    expect(body).toMatchObject({ agentId: 510001, feedbackType: 'DISLIKE', comment: 'Too high' })
    expect(headers['user-agent']).toMatch(/^feedback ./)
  })

  test('return the error of unsent feedback, and report it unless offline', async () => {
    sandbox().faults.plan({ path: '/agent-insights', kind: '500' })
    expect(await postFeedback()).toMatchObject({ name: 'Error' })
    expect(reports).toHaveBeenCalledTimes(1)
    offline()
    expect(await postFeedback()).toBe(NO_INTERNET_ERROR)
    expect(reports).toHaveBeenCalledTimes(1)
  })

  test('report short links that cannot be expanded, unless offline', async () => {
    sandbox().faults.plan({ path: '/bff', kind: '500' })
    expect(await store.embedVideoService.expandTiktok('https://vt.tiktok.com/a')).toBeUndefined()
    expect(sandbox().requests.at(-1)?.body).toEqual({ urlOrig: 'https://vt.tiktok.com/a' })
    expect(reports).toHaveBeenCalledTimes(1)
    offline()
    expect(await store.embedVideoService.expandTiktok('https://vt.tiktok.com/a')).toBeUndefined()
    expect(reports).toHaveBeenCalledTimes(1)
  })
})

test('tags apply to all later reports, contexts only to one', () => {
  const setTag = jest.spyOn(crashReports, 'setTag').mockImplementation(() => {})
  const error = new Error('Lost')
  ErrorReporter.captureException(error, { tags: { area: 'leads' }, metadata: [{ name: 'lead', data: { id: 1 } }] })
  expect(setTag).toHaveBeenCalledWith('area', 'leads')
  expect(reports).toHaveBeenCalledWith(error, undefined, { fingerprint: undefined, contexts: { lead: { id: 1 } } })
})
