import { formatMessageOf } from '../../base/localization/messages'
import { en } from '../../base/texts/signedIn/en'
import { PerformanceAnalyticMapper } from './PerformanceAnalyticMapper'

test('analytics get the texts that the agent sees', () => {
  const listing = { id: 7, typeCode: 'RENT', property: { typeCode: 'HDB', typeGroup: 'H' }, charges: { 'boost-v2': 3 } }
  const mapper = new PerformanceAnalyticMapper({ listing, agentId: 12, formatMessage: formatMessageOf(en) })
  const { eventPayLoad, ...base } = mapper.map({
    fact: { views: { status: 'avg' } },
    suggestions: [{ action: 'boost' }, { action: 'repost' }]
  })
  expect(base).toEqual({ listingID: '7', listingType: 'RENT', propertyType: 'HDB' })
  expect(Object.entries(JSON.parse(eventPayLoad))).toEqual([
    ['Status', en['performance.status.avg']],
    ['PropertySubType', 'H'],
    ['Message', en['performance.recommendation.boost']],
    ['CTA', expect.stringContaining('3 credits')],
    ['ListingID', 7],
    ['AgentID', '12']
  ])
})
