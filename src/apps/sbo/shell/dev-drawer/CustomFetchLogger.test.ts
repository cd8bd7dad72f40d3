import { CustomFetchLogger } from './CustomFetchLogger'

const fetchMock = jest.fn<Promise<Response>, Parameters<typeof fetch>>()
const title = jest.spyOn(console, 'groupCollapsed').mockImplementation(() => undefined)
const lines = jest.spyOn(console, 'log').mockImplementation(() => undefined)
const own = globalThis.fetch

beforeAll(() => {
  globalThis.fetch = fetchMock
  CustomFetchLogger.install()
})
afterAll(() => {
  globalThis.fetch = own
})
beforeEach(() => {
  CustomFetchLogger.enabled = true
  title.mockClear()
  lines.mockClear()
})
const written = () => new Promise(resolve => setTimeout(resolve, 10))

test.each([
  [200, '#8BC34A'],
  [304, '#8BC34A'],
  [404, '#FFC107'],
  [503, '#D32F2F']
])('a response with %d is shown in %s', async (status, color) => {
  fetchMock.mockResolvedValue(new Response(null, { status }))
  await fetch('https://example.com/lists')
  await written()
  const [text, ...styles] = title.mock.calls[0]!
  expect(text).toMatch(new RegExp(`^%cGET%c https://example.com/lists - %c${status} .*%c\\(in \\d+ ms\\)$`))
  expect(styles).toEqual([
    `color: ${color}; font-weight: lighter;`,
    'color: inherit; font-weight: lighter',
    `color: ${color}`,
    'color: gray; font-weight: lighter'
  ])
})

test('testers see requests and responses without passwords and tokens', async () => {
  const headers = {
    'x-set-cookie': 'auth_at=SECRET',
    'set-cookie': 'auth_rt=SECRET',
    'content-type': 'application/json'
  }
  fetchMock.mockResolvedValue(new Response('{"accessToken":"SECRET","name":"Aisyah"}', { headers }))
  const response = await fetch('https://example.com/login?token=SECRET', {
    method: 'POST',
    headers: { Authorization: 'Bearer SECRET', Cookie: 'auth_at=SECRET', 'x-cookie': 'SECRET', 'x-market': 'MY' },
    body: JSON.stringify({ username: 'aisyah', password: 'SECRET' })
  })
  await written()
  const shown = JSON.stringify([title.mock.calls, lines.mock.calls])
  expect(shown).not.toContain('SECRET')
  for (const text of ['POST', 'MY', 'aisyah', 'Aisyah']) expect(shown).toContain(text)
  expect(await response.json()).toEqual({ accessToken: 'SECRET', name: 'Aisyah' })
})

test('it never changes responses or errors, and can be off', async () => {
  fetchMock.mockRejectedValueOnce(new TypeError('lost'))
  await expect(fetch('https://example.com')).rejects.toThrow('lost')
  CustomFetchLogger.enabled = false
  fetchMock.mockResolvedValue(new Response('text'))
  expect(await (await fetch('https://example.com')).text()).toBe('text')
  await written()
  expect(title).not.toHaveBeenCalled()
})
