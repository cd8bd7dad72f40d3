import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { messaging } from './messaging'

const sandbox = freshSandbox()

test('cards that are reported at the same time all keep their marks', async () => {
  const { agent } = sandbox().signIn('agent.sg@example.com')
  messaging.changeUser(agent.umstId)
  const unread = (await messaging.fetchCards()).filter(({ viewed }) => !viewed)
  expect(unread.length).toBeGreaterThan(1)
  await Promise.all(unread.map(({ id }) => messaging.reportCard(id, 'viewed')))
  expect(messaging.cachedCards().filter(({ viewed }) => !viewed)).toEqual([])
})
