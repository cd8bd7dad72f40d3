import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { AnalyticsClient } from './analytics'

const sandbox = freshSandbox()

interface Message {
  event?: string
  type: string
  userId?: string
  anonymousId: string
  messageId: string
}
const batches = () => sandbox().requests.map(({ body }) => (body as { batch: Message[] }).batch)
const pause = () => jest.advanceTimersByTimeAsync(2100)

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('sends events in one batch, each with the user who was signed in when it happened', async () => {
  const client = new AnalyticsClient()
  await client.track('opened')
  await client.identify('u1', { region: 'malaysia' })
  await client.track('posted')
  await client.userInfo.set(({ anonymousId }) => ({ anonymousId }))
  await client.track('closed')
  expect(batches()).toEqual([])
  await pause()

  const [batch = []] = batches()
  expect(batch.map(({ type, event, userId }) => [event ?? type, userId])).toEqual([
    ['opened', undefined],
    ['identify', 'u1'],
    ['posted', 'u1'],
    ['closed', undefined]
  ])
  expect(new Set(batch.map(({ anonymousId }) => anonymousId)).size).toBe(1)
  expect(new AnalyticsClient().userInfo.get()).toEqual(client.userInfo.get())
})

test.each([
  ['503', ['first', 'second']],
  ['offline', ['first', 'second']],
  // An event that the service never accepts must not block the others.
  ['400', ['second']]
])('after a failure (%s), the next event also sends those that are worth retrying', async (kind, sent) => {
  const client = new AnalyticsClient()
  sandbox().faults.plan({ kind, times: 1 })
  await client.track('first')
  await pause()
  const [failed] = batches()
  await client.track('second')
  await pause()
  const last = batches().at(-1)!
  expect(last.map(({ event }) => event)).toEqual(sent)
  if (sent.length > 1) expect(last[0]!.messageId).toBe(failed![0]!.messageId)
})

test('splits many events into several requests', async () => {
  const client = new AnalyticsClient()
  for (let count = 0; count < 120; count += 1) await client.track(`event ${count}`)
  for (let request = 0; request < 3; request += 1) await pause()
  expect(batches().map(({ length }) => length)).toEqual([50, 50, 20])
})
