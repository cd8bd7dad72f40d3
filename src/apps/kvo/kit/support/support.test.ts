import { allowReports } from '@sandbox/testing/allowReports'
import '../signedIn'
import { crashReports } from '@platform/crashReports'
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

  test('feedback goes to the insights service in the agent’s name', async () => {
    await postFeedback()
    const { path, query, body, headers } = sandbox().requests.at(-1)!
    expect([path, query]).toEqual(['/agent-insights/v2/feedback', { region: 'sg', locale: 'en' }])
    expect(body).toMatchObject({ agentId: 510001, feedbackType: 'DISLIKE', comment: 'Too high' })
    expect(headers['user-agent']).toMatch(/^feedback ./)
  })

  test('feedback that was not sent gives back the reason; only a refusal is reported', async () => {
    sandbox().faults.plan({ path: '/agent-insights', kind: '500' })
    expect(await postFeedback()).toMatchObject({ name: 'Error' })
    expect(reports).toHaveBeenCalledTimes(1)
    offline()
    expect(await postFeedback()).toBe(NO_INTERNET_ERROR)
    expect(reports).toHaveBeenCalledTimes(1)
  })

  test('a short link that cannot be expanded is logged, unless the phone is offline', async () => {
    sandbox().faults.plan({ path: '/bff', kind: '500' })
    expect(await store.embedVideoService.expandTiktok('https://vt.tiktok.com/a')).toBeUndefined()
    expect(sandbox().requests.at(-1)?.body).toEqual({ urlOrig: 'https://vt.tiktok.com/a' })
    expect(reports).toHaveBeenCalledTimes(1)
    offline()
    expect(await store.embedVideoService.expandTiktok('https://vt.tiktok.com/a')).toBeUndefined()
    expect(reports).toHaveBeenCalledTimes(1)
  })
})

test('tags are set for every later report, contexts for one', () => {
  const setTag = jest.spyOn(crashReports, 'setTag').mockImplementation(() => {})
  const error = new Error('Lost')
  ErrorReporter.captureException(error, { tags: { area: 'leads' }, metadata: [{ name: 'lead', data: { id: 1 } }] })
  expect(setTag).toHaveBeenCalledWith('area', 'leads')
  expect(reports).toHaveBeenCalledWith(error, undefined, { fingerprint: undefined, contexts: { lead: { id: 1 } } })
})
