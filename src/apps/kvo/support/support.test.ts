import { crashReports } from '@platform/crashReports'
import { openURL } from 'expo-linking'
import { NO_INTERNET_ERROR } from '../constants/network'
import { Platform } from '../theme'
import { DeeplinkLine, DeeplinkWhatsapp } from './chatApps'
import { EmbedVideoService } from './EmbedVideoService'
import { ErrorReporter } from './ErrorReporter'
import { FeedbackService } from './FeedbackService'

jest.mock('expo-linking', () => ({ openURL: jest.fn() }))

const opened = () => jest.mocked(openURL).mock.calls.map(([address]) => address)
const reports = jest.spyOn(crashReports, 'report').mockReturnValue('')

beforeEach(() => jest.clearAllMocks())

describe('a conversation opens in the chat app', () => {
  test.each([
    [
      () => DeeplinkWhatsapp.link({ message: 'Hi%20there', phone: '+65 0000 0100' }),
      'whatsapp://send?text=Hi%20there&phone=+6500000100'
    ],
    [
      () => DeeplinkWhatsapp.link({ message: 'Hi', whatsappUsername: 'dorvelle' }),
      'whatsapp://send?text=Hi&username=dorvelle'
    ],
    [() => DeeplinkLine.link({ lineId: 'dorvelle' }), 'line://ti/p/~dorvelle'],
    [() => DeeplinkLine.link({}), 'line://']
  ])('%#', async (link, address) => {
    await link()
    expect(opened()).toEqual([address])
  })

  test.each([
    ['android', ['line://', 'market://details?id=jp.naver.line.android']],
    ['ios', ['line://', 'itms-apps://apps.apple.com/us/app/apple-store/443904275?mt=8']],
    ['web', ['line://']]
  ] as const)('where it is missing on %s, its page in the store does', async (platform, addresses) => {
    jest.replaceProperty(Platform, 'platform', platform)
    jest.mocked(openURL).mockRejectedValueOnce(new Error('No app'))
    await DeeplinkLine.link({})
    expect(opened()).toEqual(addresses)
  })
})

describe('feedback', () => {
  const post = jest.fn()
  const service = new FeedbackService(
    {
      comment: 'Too high',
      feedbackType: 'DISLIKE',
      product: 'unit-insights',
      appStateStore: { locale: 'en', userAgent: 'Dorvelle/1' },
      authStore: { data: { user: { agentId: 7 } } }
    },
    post
  )

  test('goes to the insights service in the agent’s name', async () => {
    post.mockResolvedValue({ id: 1 })
    expect(await service.postFeedback()).toEqual({ id: 1 })
    const [path, { data }, { headers }, base, version] = post.mock.lastCall
    expect([path, base, version]).toEqual([
      '/feedback?region=sg&locale=en',
      'http://localhost:4010/agent-insights',
      'v2'
    ])
    expect(data).toMatchObject({ agentId: 7, feedbackType: 'DISLIKE', comment: 'Too high' })
    expect(headers['User-Agent']).toBe('feedback Dorvelle/1')
  })

  test('that is refused gives back the error and reports it; offline does neither', async () => {
    const refusal = new Error('Refused')
    post.mockRejectedValueOnce(refusal)
    expect(await service.postFeedback()).toBe(refusal)
    expect(reports).toHaveBeenCalledTimes(1)
    post.mockRejectedValueOnce(NO_INTERNET_ERROR)
    expect(await service.postFeedback()).toBeUndefined()
    expect(reports).toHaveBeenCalledTimes(1)
  })
})

test('a short link that cannot be expanded is logged, unless the phone is offline', async () => {
  const failures: string[] = []
  const expand = (error: unknown) =>
    new EmbedVideoService(
      { locale: 'en' },
      () => Promise.reject(error),
      text => failures.push(text)
    ).expandTiktok('x')
  expect([await expand(new Error('500')), await expand(NO_INTERNET_ERROR)]).toEqual([undefined, undefined])
  expect(failures).toEqual(['Error while expanding url'])
})

test('tags are set for every later report, contexts for one', () => {
  const setTag = jest.spyOn(crashReports, 'setTag').mockImplementation(() => {})
  const error = new Error('Lost')
  ErrorReporter.captureException(error, { tags: { area: 'leads' }, metadata: [{ name: 'lead', data: { id: 1 } }] })
  expect(setTag).toHaveBeenCalledWith('area', 'leads')
  expect(reports).toHaveBeenCalledWith(error, undefined, { fingerprint: undefined, contexts: { lead: { id: 1 } } })
})
