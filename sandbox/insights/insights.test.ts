import { AgentInsightsModule } from '@service/agent-insights/AgentInsightsModule'
import { ListingOverviewApi, type OverviewFeedback } from '@service/agent-insights/ListingOverviewApi'
import { PriceInsightsApi } from '@service/agent-insights/PriceInsightsApi'
import { QuarloReportApi } from '@service/agent-insights/QuarloReportApi'
import { ListingsApi } from '@service/wrapper-listings/ListingsApi'
import { WrapperListingsModule } from '@service/wrapper-listings/WrapperListingsModule'
import { appearancesOn, campaignsOf } from '../campaigns/campaigns'
import { receivedMessages } from '../receivedMessages'
import { freshSandbox } from '../testing/freshSandbox'
import { signedInContainer } from '../testing/signedInContainer'
import { daysBetween, lastDays, listingDays } from './listingDays'
import { localDay } from './localDay'
import { aggregate, type TransactionRecord } from './transactionRecords'

const sandbox = freshSandbox()

test('listings can be sorted, paged and exported', async () => {
  const overview = signedInContainer(sandbox(), 'agent.sg@example.com', AgentInsightsModule).get(ListingOverviewApi)
  const filters = {
    agentId: '510001',
    locale: 'en',
    region: 'sg',
    sortBy: 'views',
    sortOrder: 'desc',
    listingStatus: 'ACT'
  }
  const page = (number: number) =>
    overview.fetchListings('510001', { ...filters, page: number, limit: 15, getCoverImage: true, dateRange: '7d' })
  const [first, second] = [await page(1), await page(2)]
  const views = [...first.data!, ...second.data!].map(listing => listing.views)
  expect(views).toEqual([...views].sort((a, b) => b - a))
  expect(views).toHaveLength(Math.min(first.total!, 30))

  const { downloadUrl } = await overview.exportListings('510001', filters)
  const table = await (await fetch(downloadUrl!)).text()
  expect(table.split('\r\n')).toHaveLength(first.total! + 1)
})

test('a listing’s leads are the agent’s own, from the period only', async () => {
  const overview = signedInContainer(sandbox(), 'agent.th@example.com', AgentInsightsModule).get(ListingOverviewApi)
  const { world, clock } = sandbox()
  const agent = world.agents.find(({ username }) => username === 'agent.th@example.com')!
  const total = async (period: { dateRange: string } | { fromDate: string; toDate: string }) => {
    const request = { agentId: String(agent.id), locale: 'en', region: 'th', sortBy: 'leads', sortOrder: 'desc' }
    const { data } = await overview.fetchListings(request.agentId, {
      ...request,
      ...period,
      page: 1,
      limit: 100,
      getCoverImage: false
    })
    return data!.reduce((sum, { leads }) => sum + leads, 0)
  }
  const since = (days: number) => {
    const [first = ''] = lastDays(days, clock.date(), 'th')
    return world.leadsOf(agent.id).filter(({ listingId, created }) => listingId && localDay(created, 'th') >= first)
      .length
  }
  expect(await total({ dateRange: '7d' })).toBe(since(7))
  expect(await total({ dateRange: '60d' })).toBe(since(60))
  expect(since(60)).toBeGreaterThan(since(7))
  expect(await total({ fromDate: '2001-01-01', toDate: '2001-01-31' })).toBe(0)
})

test('views of a promoted listing count in its campaign and in its figures', async () => {
  const { world, clock } = sandbox()
  const listing = world.listingsOf(510001).filter(({ status }) => status === 'ACT')[3]!
  const found = campaignsOf(world, clock.date(), listing)
  const days = lastDays(30, clock.date(), 'sg')
  const figures = listingDays(listing, [], days, found)
  const withoutCampaign = listingDays(listing, [], days, [])
  const added = days.map((date, index) => [date, figures[index]!.impressions - withoutCampaign[index]!.impressions])
  const running = found.find(({ statusCode }) => statusCode === 'active')!
  const seen = added.filter(([date = '']) => date >= running.startDate)
  expect(seen).toEqual(
    daysBetween(running.startDate, days.at(-1)!).map(day => [day, appearancesOn(running, listing, day)])
  )
  expect(Math.min(...seen.map(([, count]) => Number(count)))).toBeGreaterThan(0)
})

test('an estimate lies within the range of past prices', async () => {
  const container = signedInContainer(sandbox(), 'agent.sg@example.com', AgentInsightsModule)
  const insights = await container
    .get(PriceInsightsApi)
    .getPriceInsights({ postCode: '238468', floorArea: 1000, listingType: 'SALE', floor: '10' })
  const { lowestTransactedPrice = 0, highestTransactedPrice = 0 } = insights.transactionsData ?? {}
  expect(insights.proxyPrice).toBeGreaterThan(lowestTransactedPrice)
  expect(insights.proxyPrice).toBeLessThan(highestTransactedPrice * 1.05)
})

test('the median of two rents per square foot keeps its cents', () => {
  const lettings = [2.05, 2.07].map(psfMin => ({ contractDate: '2026-05-04', transactedPrice: 1500, psfMin }))
  const { psf, transactedPrice } = aggregate(new Date('2026-05-20'), lettings as TransactionRecord[], 'LAST_1_YEAR')
  expect([psf.median, transactedPrice.median]).toEqual([2.06, 1500])
})

test('a building entered by hand has no figures, and doesn’t affect others', async () => {
  const container = signedInContainer(sandbox(), 'agent.sg@example.com', AgentInsightsModule, WrapperListingsModule)
  await container.get(ListingsApi).createListing({ location: { address: { postalCode: '999999' } } })
  const request = { floorArea: 1000, listingType: 'SALE' }
  const prices = container.get(PriceInsightsApi)
  expect(await prices.getPriceInsights({ ...request, postCode: '999999' })).toEqual({})
  expect(await prices.getPriceInsights({ ...request, postCode: '238468' })).toHaveProperty('proxyPrice')
})

test('a report is a document that can be opened', async () => {
  const container = signedInContainer(sandbox(), 'agent.my@example.com', AgentInsightsModule)
  const { downloadUrl } = await container.get(QuarloReportApi).generateReport({ agentId: '520001', state: 'Selangor' })
  const file = await (await fetch(downloadUrl!)).text()
  expect(file.slice(file.indexOf('startxref')).split('\n')[1]).toBe(String(file.indexOf('xref\n')))
})

test('feedback is stored as it was sent, and empty feedback is rejected', async () => {
  const overview = signedInContainer(sandbox(), 'agent.sg@example.com', AgentInsightsModule).get(ListingOverviewApi)
  const opinion: OverviewFeedback = {
    agentId: '510001',
    feedbackType: 'LIKE',
    product: 'overview',
    module: 'report',
    comment: 'Clear',
    inputData: { marketplace: 'kvo' }
  }
  await overview.submitFeedback('SG', 'en', opinion)
  await expect(overview.submitFeedback('SG', 'en', {} as OverviewFeedback)).rejects.toMatchObject({
    response: { status: 400 }
  })
  expect(receivedMessages(sandbox().world).map(({ text }) => text)).toEqual([opinion])
})
