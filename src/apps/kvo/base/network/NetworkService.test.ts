import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { sendWithProgress } from '@sandbox/testing/progressRequests'
import { signedInStore } from '@sandbox/testing/signedInStore'
import { getNetworkStateAsync } from 'expo-network'
import type { AppStore } from '../../stores/AppStore'
import { keepSignedIn } from '../../stores/auth/keepSignedIn'
import { outageUrl } from '../addresses/serviceUrls'
import { NO_INTERNET_ERROR } from '../constants/network'
import { NetworkService } from './NetworkService'
import { RequestError } from './RequestError'
import { UploadNetworkService } from './UploadNetworkService'

// The sandbox can't serve most of these paths, but the tests only check the requests.
const sandbox = freshSandbox({ onRequest: () => {} })
const sent = () => sandbox().requests.at(-1)!
const failureOf = (request: Promise<unknown>) => request.catch((error: unknown) => error)

let store: AppStore
let end: () => void
beforeEach(async () => {
  store = await signedInStore()
  end = keepSignedIn(store, () => {})
})
afterEach(() => end())

const form = { headers: { 'Content-Type': 'application/x-www-form-urlencoded' } }
const multipart = { headers: { 'Content-Type': 'multipart/form-data' } }
const file = { uri: 'file:///photo.jpg', name: 'photo.jpg', type: 'image/jpeg' }

test.each<[string, () => Promise<unknown>, object]>([
  [
    'a path with a query of its own',
    () => NetworkService.get('/list?region=sg', { data: { 'listing_id[]': [1, 2, 3], text: 'a&b', none: null } }),
    { path: '/bff/v1/list', query: { region: 'sg', 'listing_id[]': ['1', '2', '3'], text: 'a&b' } }
  ],
  [
    'no version and no slash',
    () => NetworkService.get('outagecomm', null, null, `${outageUrl()}/`, ''),
    { path: '/outage/outagecomm', query: {} }
  ],
  [
    'values as they are',
    () => NetworkService.get('/list', { data: { sort: 'a%2Cb' } }, { qs: { encode: false } }),
    { query: { sort: 'a,b' } }
  ],
  [
    'a body',
    () => NetworkService.put('things', { data: { a: [1] } }, null, undefined, 'v2'),
    { method: 'PUT', path: '/bff/v2/things', body: { a: [1] } }
  ],
  [
    'a body to delete with',
    () => NetworkService.del('/things', { data: { id: 1 } }),
    { method: 'DELETE', body: { id: 1 } }
  ],
  [
    'a form',
    () => NetworkService.post('/things', { data: { a: 'b c', none: undefined } }, form),
    { body: { a: 'b c' } }
  ],
  [
    'a file',
    () => NetworkService.post('/media', { data: { mediaFile: file, none: null } }, multipart),
    { body: { mediaFile: '(file)' } }
  ],
  [
    'a GraphQL document',
    () =>
      NetworkService.graphqlService('http://localhost:4010/transactions/x', {
        data: { query: '{ a }', variables: { b: 1 } }
      }),
    { method: 'POST', path: '/transactions/x', body: { query: '{ a }', variables: { b: 1 } } }
  ]
])('sends %s', async (_, send, request) => {
  await failureOf(send())
  expect(sent()).toMatchObject(request)
})

describe('the agent’s token', () => {
  const things = 'http://localhost:4010/bff'
  test.each<[boolean, string, () => Promise<unknown>]>([
    [true, 'the app’s own services', () => NetworkService.get('/things')],
    [false, 'who must not know', () => NetworkService.get('/things', null, { ignoreAuth: true })],
    [false, 'the authentication service', () => NetworkService.post('/jwt/other', { data: {} }, { isAuth: true })],
    [false, 'hosts of others', () => NetworkService.get('/things', null, null, 'https://maps.example/api')],
    [false, 'hosts that only look alike', () => NetworkService.get('/things', null, null, 'http://localhost:40100')],
    [
      false,
      'callers with one of their own',
      () => NetworkService.get('/x', null, { headers: { authorization: 'Other' } }, things)
    ]
  ])('%s: is sent to %s', async (isExpected, _, send) => {
    await failureOf(send())
    expect(sent().headers.authorization === `Bearer ${store.auth.accessToken}`).toBe(isExpected)
  })
})

describe('a response', () => {
  const respondWith = (status: number, body: string | null = null) => {
    globalThis.fetch = async () => new Response(body, { status, headers: { ETag: 'v7' } })
  }

  test('includes its status and headers on request', async () => {
    respondWith(304)
    const whole = await NetworkService.get('/list', null, { includeHttpResponse: true })
    expect(whole).toEqual({ status: 304, data: '', header: expect.objectContaining({ etag: 'v7' }) })
  })

  test('with an error status fails, unless the caller expects it', async () => {
    respondWith(400, '{"result":"id 7 is taken"}')
    const error = await failureOf(NetworkService.get('/list?token=abc'))
    expect(error).toBeInstanceOf(RequestError)
    expect(error).toMatchObject({ name: 'Error', response: { status: 400, data: { result: 'id 7 is taken' } } })
    expect(await NetworkService.get('/list', null, { validateStatuses: new Set([400]) })).toHaveProperty('result')
  })

  test('that is a web page counts as a failure', async () => {
    respondWith(200, '\n<!DOCTYPE html><html>Welcome to our guest network</html>')
    expect(await failureOf(NetworkService.post('/list'))).toMatchObject({ name: 'Error', response: undefined })
  })
})

test('a request without a response fails, and its error contains no secrets', async () => {
  sandbox().faults.plan({ path: '/bff', kind: 'offline' })
  const error = (await failureOf(NetworkService.get('/list?token=abc'))) as RequestError
  expect([error.response, error.message]).toEqual([
    undefined,
    'GET http://localhost:4010/bff/v1/list lost its connection'
  ])
  expect(Object.keys(error)).toEqual([])
})

test('a cancelled request fails with the reason', async () => {
  const controller = new AbortController()
  globalThis.fetch = (_, init) =>
    new Promise((_resolve, reject) => {
      if (init?.signal?.aborted) reject(new Error())
      init?.signal?.addEventListener('abort', reject)
    })
  const request = failureOf(NetworkService.get('/list', null, { cancelToken: controller.signal }))
  await new Promise(resolve => setTimeout(resolve))
  controller.abort('canceled due to logout')
  expect(String(await request)).toContain('canceled due to logout')
})

test('a request cancelled while its response arrives fails, too', async () => {
  const controller = new AbortController()
  const cancel = async () => {
    controller.abort('canceled due to logout')
    return '{}'
  }
  globalThis.fetch = async () => Object.assign(new Response(), { text: cancel })
  const request = NetworkService.get('/list', null, { cancelToken: controller.signal })
  expect(String(await failureOf(request))).toContain('canceled due to logout')
})

test('offline, nothing is sent, and the snackbar offers to retry each request', async () => {
  jest
    .mocked(getNetworkStateAsync)
    .mockResolvedValueOnce({ isConnected: false })
    .mockResolvedValueOnce({ isConnected: false })
  const before = sandbox().requests.length
  const again = jest.fn()
  const send = () => NetworkService.get('/list', null, { retry: { id: 'list', request: again, type: 'SNACKBAR' } })
  expect([await failureOf(send()), await failureOf(send())]).toEqual([NO_INTERNET_ERROR, NO_INTERNET_ERROR])
  expect([sandbox().requests.length, store.netinfo.isSnackbarVisible]).toEqual([before, true])
  store.netinfo.retry()
  store.netinfo.retry()
  expect([again.mock.calls.length, store.netinfo.isSnackbarVisible]).toEqual([1, false])
})

test('a successful request withdraws only its own retry', async () => {
  const { netinfo } = store
  const request = jest.fn()
  for (const id of ['count', 'list']) netinfo.pendingRetries.set(id, request)
  netinfo.showSnackbar()
  const send = (id: string) => NetworkService.get('/message/count', null, { retry: { id, request, type: 'SNACKBAR' } })
  await send('count')
  expect([[...netinfo.pendingRetries.keys()], netinfo.isSnackbarVisible]).toEqual([['list'], true])
  await send('list')
  expect([netinfo.pendingRetries.size, netinfo.isSnackbarVisible]).toEqual([0, false])
})

describe('an upload', () => {
  sendWithProgress()
  const progress = jest.fn()
  beforeEach(() => progress.mockReset())
  const upload = (cancelToken?: AbortSignal) =>
    UploadNetworkService.post(
      '/media',
      { data: { mediaFile: file } },
      { ...multipart, progressSubscription: progress, cancelToken }
    )

  test('reports its progress, and goes on after a token refresh', async () => {
    sandbox().clock.forward(3601)
    await failureOf(upload())
    expect(progress.mock.calls).toEqual([[{ progress: 25 }], [{ progress: 25 }]])
    expect(sent()).toMatchObject({
      body: { mediaFile: '(file)' },
      headers: { authorization: `Bearer ${store.auth.accessToken}` }
    })
  })

  test('can be cancelled', async () => {
    const controller = new AbortController()
    progress.mockImplementation(() => controller.abort('canceled due to logout'))
    expect(String(await failureOf(upload(controller.signal)))).toContain('canceled due to logout')
  })
})
