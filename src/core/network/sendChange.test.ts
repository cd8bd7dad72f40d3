import { openProtectedStore } from '@platform/storage/protectedStore'
import { ConnectionError, HTTPError, NotDoneError } from './errors'
import { isDefinitiveFailure } from './isDefinitiveFailure'
import { mayHaveSucceeded } from './mayHaveSucceeded'
import { reasonOf } from './reasonOf'
import { sendChange } from './sendChange'

const errorWith = (status: number, data?: unknown, headers?: Record<string, string>) =>
  new HTTPError({ method: 'POST', url: 'https://a.test/b' } as never, new Response(null, { status, headers }), data)
const blocked = errorWith(403, undefined, { 'cf-ray': '1', 'content-type': 'text/html' })

test.each<[string, unknown, boolean, boolean, string | undefined]>([
  ['a refusal', errorWith(422, { errors: { price: ['Too low'], size: 'Too big' } }), false, true, 'Too low. Too big'],
  ['a refusal with one message', errorWith(400, { error: { message: 'Not yours' } }), false, true, 'Not yours'],
  ['a technical error', errorWith(400, { error: { message: 'status 400 at https://a.test' } }), false, true, undefined],
  ['a refusal in a successful response', new NotDoneError(), false, true, undefined],
  ['a gateway that blocks', blocked, false, false, undefined],
  ['another page', errorWith(403, '<html>'), false, false, undefined],
  ['too many requests', errorWith(429, { errors: 'Slow down' }), false, false, undefined],
  ['a broken service', errorWith(503, { errors: 'Down' }), true, false, undefined],
  ['no connection from the start', new ConnectionError(), false, false, undefined],
  ['a lost connection', new ConnectionError({ cause: new Error('reset') }), true, false, undefined]
])('classifies %s', (_, error, hasUnknownOutcome, isAnswer, reason) => {
  expect([mayHaveSucceeded(error), isDefinitiveFailure(error), reasonOf(error)]).toEqual([
    hasUnknownOutcome,
    isAnswer,
    reason
  ])
})

describe('a change without a response', () => {
  const lost = errorWith(504)
  const send = jest.fn(async () => 'answer')
  const isDone = jest.fn<Promise<boolean | 'earlier' | undefined>, []>(async () => false)
  const order = (once = 'video 1') => sendChange({ send, isDone, once })
  beforeEach(() => {
    jest.useFakeTimers()
    send.mockClear()
  })
  afterEach(() => jest.useRealTimers())

  it('is unknown while it is not found, and not sent again for two minutes', async () => {
    send.mockRejectedValueOnce(lost)
    expect(await order()).toEqual({ outcome: 'unknown', error: lost })
    expect(await order()).toEqual({ outcome: 'unknown' })
    expect(send).toHaveBeenCalledTimes(1)
    jest.advanceTimersByTime(121_000)
    isDone.mockResolvedValueOnce(undefined)
    expect((await order()).outcome).toBe('unknown')
    expect(await order()).toEqual({ outcome: 'done', response: 'answer' })
    expect(send).toHaveBeenCalledTimes(2)
  })

  it('is done once it is found, immediately or at the next press', async () => {
    send.mockRejectedValueOnce(lost).mockRejectedValueOnce(lost)
    isDone.mockResolvedValueOnce(true)
    expect(await order()).toEqual({ outcome: 'done' })
    await order()
    isDone.mockResolvedValueOnce(true)
    expect(await order()).toEqual({ outcome: 'done' })
    expect(send).toHaveBeenCalledTimes(2)
  })

  it('is looked for, and then sent again at once if it is repeatable', async () => {
    const note = () => sendChange({ send, isDone, once: 'note 1', isRepeatable: true })
    send.mockRejectedValueOnce(lost)
    await note()
    isDone.mockResolvedValueOnce(undefined)
    expect((await note()).outcome).toBe('unknown')
    expect(send).toHaveBeenCalledTimes(1)
    expect((await note()).outcome).toBe('done')
  })

  it('can be ordered again once another tab has reported its outcome', async () => {
    send.mockRejectedValueOnce(lost)
    await order('video 3')
    openProtectedStore('unanswered').remove('sent')
    isDone.mockResolvedValueOnce(true)
    expect(await order('video 3')).toEqual({ outcome: 'done', response: 'answer' })
    isDone.mockReset().mockResolvedValue(false)
  })

  it('is still remembered when the outcome of an earlier one is reported', async () => {
    let reportOutcome = () => {}
    const reported = new Promise<void>(resolve => {
      reportOutcome = resolve
    })
    await sendChange({ send, isDone, once: 'video 5', outcomeShown: reported })
    jest.advanceTimersByTime(1000)
    isDone.mockResolvedValueOnce(true)
    await order('video 5')
    send.mockRejectedValueOnce(lost)
    await order('video 5')
    reportOutcome()
    await reported
    expect((await order('video 5')).outcome).toBe('unknown')
  })

  it('is forgotten after an hour, so that a new order is sent', async () => {
    send.mockRejectedValueOnce(lost)
    await order('video 4')
    jest.advanceTimersByTime(3601_000)
    const next = await sendChange({ send, isDone: async () => true, once: 'video 4' })
    expect(next).toEqual({ outcome: 'done', response: 'answer' })
  })

  it('may be sent again if that does no harm', async () => {
    send.mockRejectedValueOnce(lost)
    expect((await sendChange({ send })).outcome).toBe('unknown')
    expect((await sendChange({ send })).outcome).toBe('done')
  })
})

test.each<[boolean, (() => Promise<boolean>) | undefined, string]>([
  [true, undefined, 'done'],
  [true, async () => true, 'done'],
  [true, () => Promise.reject(errorWith(504)), 'done'],
  // An unknown endpoint.
  [true, async () => false, 'refused'],
  [false, undefined, 'refused']
])('a deletion (%s) of something missing, where isDone resolves to %p, is %s', async (isDeletion, isDone, outcome) => {
  const send = () => Promise.reject(errorWith(404, {}))
  expect((await sendChange({ send, isDeletion, isDone })).outcome).toBe(outcome)
})

test('a change that was sent again without a response also delays the next one', async () => {
  const send = jest.fn(() => Promise.reject(errorWith(504)))
  const press = () => sendChange({ send, isDone: async () => false, once: 'post 7' })
  await press()
  const { now } = Date
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 121_000)
  await press()
  expect([(await press()).outcome, send.mock.calls.length]).toEqual(['unknown', 2])
  clock.mockRestore()
})
