import { allowReports } from '@sandbox/testing/allowReports'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { signedInStore } from '@sandbox/testing/signedInStore'

const sandbox = freshSandbox()
allowReports()

test('compares the last 30 days with the 30 before, and notes a failure until the next success', async () => {
  const { listingPerformanceInsightsService: service } = await signedInStore()
  const agent = sandbox().world.agentNamed('agent.sg@example.com')
  const { id } = sandbox()
    .world.listingsOf(agent.id)
    .find(({ status }) => status === 'ACT')!
  sandbox().faults.plan({ path: '/agent-insights/v2/listing-performance/overview', kind: '500', times: 20 })
  await service.fetchComparison(id)
  expect([service.failed[id], service.comparisons[id]]).toEqual([true, undefined])
  sandbox().faults.clear()
  await service.fetchComparison(id)
  expect(service.failed[id]).toBe(false)

  const { now, before } = service.comparisons[id]!
  expect([now.trendData.length, before.trendData.length]).toEqual([30, 30])
  const dayAfter = new Date(Date.parse(before.dateRange.endDate!) + 86_400_000).toISOString().slice(0, 10)
  expect(now.dateRange.startDate).toBe(dayAfter)
  expect(now.totalViews).toBeGreaterThan(0)
})
