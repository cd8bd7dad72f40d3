import { type Analytics, createAnalytics } from './createAnalytics'

function record(use: (analytics: Analytics) => void) {
  const sent: unknown[][] = []
  use(createAnalytics({ sendEvent: (...event) => sent.push(event), sendPageView: screen => sent.push([screen]) }))
  return sent
}

const about = { id: 1 }

test.each<[(analytics: Analytics) => void, unknown[]]>([
  [
    ({ dashboardAnalytics }) => dashboardAnalytics.sendAnalytics('open', about, 'News'),
    ['dashboard', 'open', about, 'News']
  ],
  [({ feedbackAnalytics }) => feedbackAnalytics.sendAnalytics(about, 'open'), ['feedback', 'open', about]],
  [
    ({ agentFeedbackAnalytics }) => agentFeedbackAnalytics.sendAnalytics('open', about, 'Event'),
    ['Event', 'open', about]
  ],
  [({ leadManagementAnalytics }) => leadManagementAnalytics.sendAnalytics('open', about), ['event', 'open', about]],
  [
    ({ manageListingsAnalytics }) => manageListingsAnalytics.sendUploadSuccessFulEvent('UTOUR', about),
    ['manage_listings', 'Virtual Tour upload Successful', about]
  ],
  [({ pageViewAnalytics }) => pageViewAnalytics.sendPageView('Home'), ['Home']]
])('%#: sends the event with its category and name', (use, event) => {
  expect(record(use)).toEqual([event])
})

test('media classes without an event name send nothing', () => {
  expect(
    record(({ manageListingsAnalytics }) => manageListingsAnalytics.sendUploadFailureEvent('PPHO', about))
  ).toEqual([])
})
