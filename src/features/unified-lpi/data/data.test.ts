import { HTTPError } from '@core/network/errors'
import { lastDays } from '@sandbox/insights/listingDays'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { signedInContainer } from '@sandbox/testing/signedInContainer'
import { AgentInsightsModule } from '@service/agent-insights/AgentInsightsModule'
import { BffModule } from '@service/bff/BffModule'
import { LeadManagementModule } from '@service/lead-management/LeadManagementModule'
import { firstValueFrom } from 'rxjs'
import { LpiEntrySource, toLpiEntrySource } from '../LpiEntrySource'
import { LeadSplitGateway } from './LeadSplitGateway'
import { ListingPerformanceGateway } from './ListingPerformanceGateway'
import { toListingMeta } from './toListingMeta'
import { FetchListingMetaUseCase, FetchOverviewUseCase } from './useCases'

const sandbox = freshSandbox()

function open() {
  const container = signedInContainer(
    sandbox(),
    'agent.sg@example.com',
    AgentInsightsModule,
    LeadManagementModule,
    BffModule
  )
  const { world, clock } = sandbox()
  const agent = world.agents.find(({ username }) => username === 'agent.sg@example.com')!
  const days = lastDays(60, clock.date(), 'sg')
  const [startDate, endDate] = [days[0]!, days.at(-1)!]
  const active = world.listingsOf(agent.id).filter(({ status }) => status === 'ACT')
  return { container, agentId: String(agent.id), startDate, endDate, active, leads: world.leadsOf(agent.id) }
}

test('graph, cards and sources of a listing agree', async () => {
  const { container, agentId, startDate, endDate, active, leads } = open()
  const listing = active.find(({ id }) => leads.some(({ listingId }) => listingId === id))!
  const listingId = String(listing.id)
  const performance = container.get(ListingPerformanceGateway)
  const overview = await performance.fetchOverview(
    { country: 'sg', listingId, agentId, start_date: startDate, end_date: endDate },
    'en'
  )
  const sum = (name: 'views' | 'leads') => overview.trendData!.reduce((total, day) => total + (day[name] ?? 0), 0)
  expect(overview.trendData).toHaveLength(60)
  expect([overview.totalViews, overview.totalLeads]).toEqual([sum('views'), sum('leads')])
  expect(Date.parse(overview.ingestedAt)).toBeGreaterThan(0)

  const split = await container.get(LeadSplitGateway).fetchLeadSplit({
    ...{ locale: 'en', country_code: 'sg', marketplace: 'kvo', agentId, listingId },
    ...{ startDate, endDate }
  })
  expect(split.totalLeads).toBe(overview.totalLeads)
  expect(Object.values(split.sources!).reduce((total, count) => total + count, 0)).toBe(split.totalLeads)
})

test('another agent’s listing fails with the status 404', async () => {
  const { container, agentId, startDate } = open()
  const request = { country: 'sg', listingId: '1', agentId, start_date: startDate, end_date: startDate } as const
  const result = await firstValueFrom(container.get(FetchOverviewUseCase).invoke(request, 'en'))
  expect(result).toMatchObject({ status: 'failure', exception: expect.any(HTTPError) })
  expect(result).toMatchObject({ exception: { response: { status: 404 } } })
})

test('loads the summary of a listing', async () => {
  const { container, active } = open()
  const request = { listingId: String(active[0]!.id), country: 'sg', locale: 'en', brand: 'kvo' } as const
  const result = await firstValueFrom(container.get(FetchListingMetaUseCase).invoke(request))
  expect(result).toMatchObject({ status: 'success', data: { title: active[0]!.title.en, price: expect.any(String) } })
})

test.each([
  [{ headlines: [{ locale: 'th', text: 'บ้าน' }] }, { title: 'บ้าน' }],
  [{ price: { min: 500000 } }, { price: '500000', imageUrl: undefined }],
  [{ media: { cover: [{ urlTemplate: `a/$${'{viewType}'}.jpg` }] } }, { imageUrl: 'a/V550.jpg' }],
  [{ dates: { firstPosted: { timestamp: Date.now() / 1000 - 36 * 3600 } } }, { daysOnMarket: 1 }],
  [{ dates: { firstPosted: { timestamp: Date.now() / 1000 + 3600 } } }, { daysOnMarket: 0 }]
])('converts a listing with only %j', (listing, meta) => {
  expect(toListingMeta({ id: 1, ...listing }, 'th')).toMatchObject(meta)
})

test.each([
  ['alo', LpiEntrySource.Alo],
  ['ALO', undefined],
  [3, undefined],
  [undefined, undefined]
])('reads the entry source %j', (value, source) => expect(toLpiEntrySource(value)).toBe(source))
