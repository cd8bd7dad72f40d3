import { toStructuredEvent } from './useScreenEventTracker'

test.each([
  [{ label: 'open' }, { action: 'open' }],
  [{ label: 'open', category: '', agentId: null, listing_id: undefined }, { action: 'open' }],
  [
    { label: 'open', category: 'listing', count: 0, shown: false, note: '' },
    { action: 'open', category: 'listing', eventData: { count: 0, shown: false, note: '' } }
  ],
  [
    { label: 'open', action: 'other', listing_id: 5, listingId: 6, eventData: { agent_id: 7 } },
    {
      action: 'open',
      eventData: { action: 'other', listingId: 6, eventData: { agent_id: 7 } },
      metaData: { listing_id: 5 }
    }
  ]
])('%j is sent as %j', (properties, event) => {
  expect(toStructuredEvent(properties)).toEqual(event)
})
