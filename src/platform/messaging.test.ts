import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { messaging } from './messaging'

const sandbox = freshSandbox()

test('keeps the marks of all cards that are reported at the same time', async () => {
  const { agent } = sandbox().signIn('agent.sg@example.com')
  messaging.changeUser(agent.umstId)
  const unread = (await messaging.fetchCards()).filter(({ viewed }) => !viewed)
  expect(unread.length).toBeGreaterThan(1)
  await Promise.all(unread.map(({ id }) => messaging.reportCard(id, 'viewed')))
  expect(messaging.cachedCards().filter(({ viewed }) => !viewed)).toEqual([])
})

test('reports several cards one by one, and notifies listeners once', async () => {
  const { agent } = sandbox().signIn('agent.sg@example.com')
  messaging.changeUser('')
  messaging.changeUser(agent.umstId)
  const ids = (await messaging.fetchCards()).map(({ id }) => id)
  const listener = jest.fn()
  const end = messaging.observeCards(listener)
  await messaging.reportCards(ids, 'viewed')
  await expect(messaging.reportCards([ids[0]!, 'gone', ids[1]!], 'clicked')).rejects.toThrow()
  end()
  expect(listener).toHaveBeenCalledTimes(2)
  expect(messaging.cachedCards().find(({ id }) => id === ids[0])).toMatchObject({ viewed: true, clicked: true })
})

test('an outdated response does not undo that a card was dismissed or read', async () => {
  const { agent } = sandbox().signIn('agent.sg@example.com')
  messaging.changeUser('')
  messaging.changeUser(agent.umstId)
  const older = await messaging.fetchCards()
  const [deleted, opened] = older.filter(({ viewed, dismissed }) => !viewed && !dismissed)
  await messaging.reportCard(deleted!.id, 'dismissed')
  await messaging.reportCard(opened!.id, 'viewed')
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json(older))
  const cards = await messaging.fetchCards()
  jest.restoreAllMocks()
  expect(cards.find(({ id }) => id === deleted!.id)).toMatchObject({ dismissed: true })
  expect(cards.find(({ id }) => id === opened!.id)).toMatchObject({ viewed: true })
  expect(messaging.cachedCards()).toEqual(JSON.parse(JSON.stringify(cards)))
})
