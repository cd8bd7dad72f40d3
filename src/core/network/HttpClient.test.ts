import { inspect } from 'node:util'
import { networkState } from '@platform/network/networkState'
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake'
import { ConnectionError, TimeoutError } from './errors'
import { HttpClient, type HttpRequest } from './HttpClient'
import { uploadTimeout } from './multipart'
import { sendOnline } from './sendOnline'

jest.mock('expo-keep-awake', () => ({
  activateKeepAwakeAsync: jest.fn(async () => undefined),
  deactivateKeepAwake: jest.fn(async () => undefined)
}))

const original = globalThis.fetch
afterEach(() => {
  globalThis.fetch = original
  jest.restoreAllMocks()
})

test("keeps the path of the address, and prefers a request's own values to the defaults", async () => {
  const sent: HttpRequest[] = []
  const client = new HttpClient(async request => {
    sent.push(request)
    return new Response(null, { status: 204 })
  })
    .extend({ prefix: 'https://ads.example/api/', headers: { 'accept-language': 'en-GB', 'x-source': 'mobile' } })
    .extend({ query: { region: 'sg', t: 1 } })
  const query = { region: 'my', codes: ['a b', 'c&d'], none: undefined }
  const response = await client.post('v1/listing/activate', {
    query,
    headers: { 'Accept-Language': 'th-TH' },
    json: []
  })

  expect(response).toBeUndefined()
  expect(sent[0]).toMatchObject({
    method: 'POST',
    url: 'https://ads.example/api/v1/listing/activate?region=my&t=1&codes=a%20b&codes=c%26d',
    body: '[]'
  })
  expect(Object.fromEntries(sent[0]!.headers)).toEqual({
    'accept-language': 'th-TH',
    'x-source': 'mobile',
    accept: 'application/json',
    'content-type': 'application/json'
  })
})

test.each([
  [true, TypeError],
  [false, ConnectionError],
  [null, ConnectionError]
])('a failed request while the internet is reachable: %s', async (isInternetReachable, kind) => {
  globalThis.fetch = async () => {
    throw new TypeError('Failed to fetch')
  }
  jest.spyOn(networkState, 'fetch').mockResolvedValue({ isConnected: true, isInternetReachable })
  await expect(new HttpClient(sendOnline).get('https://one.example')).rejects.toBeInstanceOf(kind)
})

test('keeps the screen on during an upload, and releases it whether that succeeds or fails', async () => {
  const [on, off] = [new Set<string>(), new Set<string>()]
  jest.mocked(activateKeepAwakeAsync).mockImplementation(async tag => void on.add(tag!))
  // A release before the activation would have no effect, and the screen would stay on.
  jest.mocked(deactivateKeepAwake).mockImplementation(async tag => void (on.has(tag!) && off.add(tag!)))
  const untilTwo = async (tags: Set<string>) => {
    while (tags.size < 2) await new Promise(resolve => setTimeout(resolve, 5))
  }
  const client = new HttpClient(async ({ url }) => {
    if (!url.endsWith('b')) return new Response('{}')
    await untilTwo(on)
    throw new ConnectionError()
  })
  const sending = ['a', 'b'].map(name => client.post(`https://one.example/${name}`, { timeout: uploadTimeout }))
  await Promise.allSettled([...sending, client.get('https://one.example/c')])
  await untilTwo(off)
  expect([on.size, off.size]).toEqual([2, 2])
})

test('uploads a file even if the screen cannot be kept on', async () => {
  jest.mocked(activateKeepAwakeAsync).mockRejectedValueOnce(new Error('The app is in the background'))
  const client = new HttpClient(async () => new Response('{}'))
  expect(await client.post('https://one.example', { timeout: uploadTimeout })).toEqual({})
})

test('a printed error reveals nothing about the request but its address', async () => {
  const client = new HttpClient(async () => Response.json({ error: 'no' }, { status: 400 }))
  const request = { query: { code: 's3cret' }, headers: { Authorization: 'Bearer s3cret' }, json: 's3cret' }
  const error = await client.post('https://one.example/a', request).catch(refusal => refusal)
  expect(error).toMatchObject({ data: { error: 'no' }, response: { status: 400 }, request: { method: 'POST' } })
  expect(inspect(error, { depth: 9 })).toContain('POST https://one.example/a was answered with status 400')
  expect(inspect(error, { depth: 9 })).not.toContain('s3cret')
})

test('treats the page of a captive portal as a failure', async () => {
  const client = new HttpClient(async () => new Response('\n<!DOCTYPE html><html>Welcome</html>'))
  await expect(client.get('https://one.example')).rejects.toBeInstanceOf(ConnectionError)
})

test('times out when the service does not respond, or stops halfway', async () => {
  const client = new HttpClient(sendOnline)
  let signal: AbortSignal | null | undefined
  globalThis.fetch = (_, options) => {
    signal = options?.signal
    return new Promise(() => undefined)
  }
  await expect(client.get('https://one.example', { timeout: 20 })).rejects.toBeInstanceOf(TimeoutError)
  expect(signal?.aborted).toBe(true)

  globalThis.fetch = async (_, options) => {
    signal = options?.signal
    return new Response(new ReadableStream())
  }
  await expect(client.get('https://one.example', { timeout: 20 })).rejects.toBeInstanceOf(TimeoutError)
  expect(signal?.aborted).toBe(true)
})
