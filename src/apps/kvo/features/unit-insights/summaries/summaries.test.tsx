import '../../../shell/signedIn'
import { receivedMessages } from '@sandbox/receivedMessages'
import { summaryBreaks } from '@sandbox/services/agent-insights'
import { expectConsoleMessage } from '@sandbox/testing/complaints'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { inKelvaro } from '@sandbox/testing/inKelvaro'
import { signedInStore } from '@sandbox/testing/signedInStore'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { InsightType } from '../../../base/constants/insightType'
import { en as commonTexts } from '../../../base/texts/signedIn/en'
import { Module, Product } from '../../../kit/hooks/useFeedbackSubmission'
import type { AppStore } from '../../../stores/AppStore'
import { fetchProject } from '../../../stores/projects/fetchProject'
import { CardBackgroundType } from '../cards/CardBackgroundType'
import type { Aggregation, SalesTransaction } from '../data/records'
import type { Piece } from '../data/UnitInsightsData'
import { unitInsights } from '../feature'
import { Feedback, FeedbackType } from './Feedback'
import { MarketContextExtractor } from './payload/MarketContextExtractor'
import { PayloadValidator } from './payload/PayloadValidator'
import { SmartPayloadBuilder } from './payload/SmartPayloadBuilder'
import { useAiSummary } from './useFetchAiSummary'
import { AiSummaryRequestType } from './vocabulary'

const sandbox = freshSandbox()
let store: AppStore
const { ProjectPastTransactions, ProjectTalkingPoints, UnitOverview, UnitValuationEstimate } = AiSummaryRequestType

const Frame = inKelvaro(() => store, { texts: { ...commonTexts, ...unitInsights.texts?.en } })

beforeEach(async () => {
  store = await signedInStore()
  await store.features.fetchFeatures()
  const project = sandbox().world.projects.find(({ name }) => name.en === 'Valley Meridian')!
  const { unitInsightsData: data } = store
  data.setInsightType(InsightType.Project)
  data.setUnitInsightsProjectDetails(await fetchProject(String(project.id), 'en'))
})

const sale = (node: Partial<SalesTransaction>) => ({ node: node as SalesTransaction })
const salesOf = (...nodes: Partial<SalesTransaction>[]) => ({
  salesTransactionsSG: { edges: nodes.map(sale), pageInfo: { hasNextPage: false } }
})

test('removes empty values from a payload', () => {
  const payload = { a: null, b: [], c: {}, d: [null, 1, {}], e: { f: {} }, g: '', h: 0, i: false, j: undefined }
  expect(PayloadValidator.cleanPayload(payload)).toEqual({ d: [1, {}], g: '', h: 0, i: false })
})

test.each([
  ['2024-03-01', 'Mar 2024'],
  ['soon', 'soon']
])('a sale on "%s" is dated "%s"', (contractDate, month) => {
  expect(MarketContextExtractor.formatTransactionDate(contractDate)).toBe(month)
})

test('a project’s past transactions don’t include its neighbours’', () => {
  const { unitInsightsData: data } = store
  const context = { projectName: 'Valley Meridian', location: 'D09', contextType: InsightType.Project }
  runInAction(() => {
    data.similarProjects = [sale({ projectName: 'Neighbour', transactedPrice: 1 })]
    data.tsotData = salesOf({ contractDate: '2024-03-31', transactedPrice: 1_250_000, bathrooms: 2, bedrooms: 3 })
  })
  const past = SmartPayloadBuilder.buildPayload(ProjectPastTransactions, data, context)
  expect(past.pastTransactions).toEqual({
    saleTransactions: [
      { transactionDate: 'Mar 2024', transactedPrice: 1_250_000, bedrooms: 3, bathrooms: 2, propertyType: '' }
    ]
  })
  const { street_name } = data.projectDetails!.addresses!.find(({ primary_address }) => primary_address)!
  expect(past.projectData).toMatchObject({ streetName: street_name, neighborhood: 'D09' })
  expect(past).not.toHaveProperty('projectHistoricalData')
})

test.each([
  [20, 'high'],
  [19, 'moderate'],
  [9, 'low'],
  [4, 'limited']
])('with %d comparable sales, the activity is %s', (total_comparables_transactions, level) => {
  const { unitInsightsData: data } = store
  const estimate = { minPrice: 1, maxPrice: 2, minPsf: 1, maxPsf: 2, currentPrice: 1, currentPsf: 1 }
  runInAction(() => {
    data.unitValuationEstimates = {
      ...estimate,
      confidence_score: 1,
      results: { valuation_info: { total_comparables_transactions } as never }
    }
  })
  const context = { projectName: 'Valley Meridian', location: 'D09', contextType: InsightType.Unit }
  const build = (type: AiSummaryRequestType) => SmartPayloadBuilder.buildPayload(type, data, context).context
  expect(build(UnitValuationEstimate)?.market_activity_level).toBe(level)
  expect(build(UnitOverview)).not.toHaveProperty('market_activity_level')
})

let summary: ReturnType<typeof useAiSummary>
const Highlights = observer(() => {
  summary = useAiSummary(ProjectTalkingPoints)
  return null
})
const loadMedians = (...pieces: Piece[]) => loadMediansWithCount(2, ...pieces)
const loadMediansWithCount = (transactionCount: number, ...pieces: Piece[]) =>
  act(async () => {
    const medians: Aggregation = {
      overallAggregation: {
        lastTransactedDate: '2024-03-31',
        trend: { monthlyTrend: [{ month: 3, year: 2024, transactionCount, psf: { median: 1500 } }] }
      }
    }
    const { load, setPastTransactionsForAiSummary: write } = store.unitInsightsData
    for (const piece of pieces) await load({ piece, send: async () => medians, write: () => write('SALES', medians) })
  })

test('requests a summary once all its data has loaded, and only once', async () => {
  const streams = jest.spyOn(globalThis, 'fetch')
  const count = () => streams.mock.calls.filter(([url]) => String(url).includes('/sse/')).length
  render(<Highlights />, { wrapper: Frame })
  await loadMedians('salesForAiSummary')
  expect([summary, count()]).toEqual([[], 0])
  await loadMedians('rentalsForAiSummary')
  await waitFor(() => expect(String(summary)).toMatch(/^Valley/))
  // The summary continues although some data is loaded again.
  await loadMedians('salesForAiSummary')
  await waitFor(() => expect(store.unitInsightsData.aiSummaries.get(ProjectTalkingPoints)).toMatch(/street\.$/))
  screen.unmount()

  render(<Highlights />, { wrapper: Frame })
  expect(summary).toMatch(/^Valley Meridian .+ street\.$/)
  expect(count()).toBe(1)

  // A new selection clears the summary.
  act(() => store.unitInsightsData.setSelectedBedBathValues(['All 2-Beds']))
  expect(summary).toEqual([])
})

const feedback = { type: FeedbackType.Standard, product: Product.ProjectInsights, module: Module.ProjectHighlights }
const sent = () => receivedMessages(sandbox().world).map(({ text }) => text)

test('feedback contains the part of a summary that the agent could read', async () => {
  const { unitInsightsData: data } = store
  render(<Feedback feedback={feedback} background={CardBackgroundType.White} />, { wrapper: Frame })
  data.unfinishedSummaries.set(ProjectTalkingPoints, 'Valley Mer')
  fireEvent.press(screen.getByRole('button', { name: 'Yes, it’s helpful' }))
  // The form doesn't open, because the thanks would replace it along with a comment.
  fireEvent.press(screen.getByTestId('test-insight-feedback-down'))
  expect(screen.queryByRole('textbox')).toBeNull()
  await waitFor(() => expect(screen.getByRole('status')).toBeTruthy())
  expect(sent()).toEqual([expect.objectContaining({ outputData: { summary: 'Valley Mer' } })])
})

test('summarises a unit without similar listings if they can’t be loaded', async () => {
  expectConsoleMessage('UnitInsightsData')
  const { unitInsightsData: data } = store
  const Overview = observer(() => {
    summary = useAiSummary(UnitOverview)
    return null
  })
  data.setInsightType(InsightType.Unit)
  data.setUnitDetails({ block: '88', floor: '05', stack: '12', areaSqft: 1050 })
  render(<Overview />, { wrapper: Frame })
  await loadMedians('salesForAiSummary', 'rentalsForAiSummary', 'unitValuationEstimates')
  await act(async () => {
    const sold = salesOf({ contractDate: '2024-03-31', transactedPrice: 1_250_000, bedrooms: 3, areaSqft: 1050 })
    await data.load({
      piece: 'tsotData',
      send: async () => sold,
      write: () => Object.assign(data, { tsotData: sold, unitValuationEstimates: { results: {} } })
    })
  })
  expect(summary).toEqual([])
  const send = () => Promise.reject(new Error('No listings'))
  await act(() => data.load({ piece: 'similarListings', send, write: () => undefined }))
  await waitFor(() => expect(String(summary)).toMatch(/Valley Meridian/))
})

test('an incomplete summary isn’t shown', async () => {
  summaryBreaks(sandbox().world).push(5)
  render(<Highlights />, { wrapper: Frame })
  await loadMedians('salesForAiSummary', 'rentalsForAiSummary')
  await waitFor(() => expect(summary).toBeNull())
  expect(store.unitInsightsData.aiSummaries.size).toBe(0)
})

test('requests no summary for homes without transactions', async () => {
  render(<Highlights />, { wrapper: Frame })
  await loadMediansWithCount(0, 'salesForAiSummary', 'rentalsForAiSummary')
  expect(summary).toBeNull()
})

test('pressing a thumb twice sends one feedback, even after a failure', async () => {
  sandbox().faults.plan({ path: '/agent-insights/v2/feedback', kind: '404', times: 1 })
  render(<Feedback feedback={feedback} background={CardBackgroundType.White} />, { wrapper: Frame })
  const up = screen.getByRole('button', { name: 'Yes, it’s helpful' })
  fireEvent.press(up)
  await waitFor(() => expect(screen.getByRole('alert')).toBeTruthy())
  fireEvent.press(up)
  fireEvent.press(up)
  await waitFor(() => expect(screen.getByRole('status')).toBeTruthy())
  expect(sent()).toEqual([
    expect.objectContaining({
      agentId: store.auth.data!.user.agentId,
      feedbackType: 'LIKE',
      module: 'PROJECT_HIGHLIGHTS',
      inputData: expect.objectContaining({ projectName: 'Valley Meridian' })
    })
  ])
})
