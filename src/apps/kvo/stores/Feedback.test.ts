import { siteFeedback } from '@sandbox/services/sf2'
import { allowReports } from '@sandbox/testing/allowReports'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { AppStore } from './AppStore'

const sandbox = freshSandbox()
const reports = allowReports()

test('a message reaches customer care without a sign-in, or reports a failure', async () => {
  const { feedback, restored } = new AppStore()
  await restored
  sandbox().faults.plan({ path: '/sf2', kind: 'offline', times: 1 })
  await feedback.sendFeedback({ message: 'Hello' })
  expect(feedback.result).toEqual({ loading: false, loaded: true, success: false })

  await feedback.sendFeedback({ message: 'Hello' })
  expect(feedback.result).toEqual({ loading: false, loaded: true, success: true })
  expect(siteFeedback(sandbox().world)).toEqual([{ message: 'Hello', userAgent: expect.any(String) }])

  reports.mockClear()
  globalThis.fetch = async () => Response.json({ errors: ['The message is too long'] })
  await feedback.sendFeedback({ message: 'Hello' })
  expect([feedback.result.success, reports.mock.calls]).toEqual([false, []])
})
