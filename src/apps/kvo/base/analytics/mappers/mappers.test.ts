import { AdProductsAnalyticsMapper } from './AdProductsAnalyticsMapper'
import { AutoRepostAnalyticsMapper } from './AutoRepostAnalyticsMapper'
import { BulkActionsAnalyticsMapper } from './BulkActionsAnalyticsMapper'
import { LeadDetailsAnalyticMapper } from './LeadDetailsAnalyticMapper'
import { MediaUploadAnalyticsMapper } from './MediaUploadAnalyticsMapper'
import { MessagesAnalyticsMapper } from './MessagesAnalyticsMapper'
import { QuickFiltersAnalyticsMapper } from './QuickFiltersAnalyticsMapper'
import { UpsellEntryPointMapper } from './UpsellEntryPointMapper'
import { ZephraProAnalyticsMapper } from './ZephraProAnalyticsMapper'

const listing = { id: 7, typeCode: 'SALE', property: { typeCode: 'CONDO', typeGroup: 'N' } }
const base = { listingID: '7', listingType: 'SALE', propertyType: 'CONDO' }
const own = '"listingId":7,"propertyType":"CONDO","listingType":"SALE"'
const fromNotification = { isDeeplinkFromNotification: true, currentCampaign: 'june' }
const nine = new Date(2026, 0, 5, 9, 5)

// Compared as JSON, because reports rely on the names and the order of the properties.
test.each<[string, object, object]>([
  [
    'IDs and a separate count',
    new BulkActionsAnalyticsMapper(fromNotification).map({
      listingIds: [1, 2, 3],
      creditsNeeded: 0,
      creditsConsumed: 4,
      failedListingIds: [2],
      numberOfListings: 5
    }),
    {
      eventPayLoad:
        '{"Source":"Deep-Linked Notification","Campaign":"june","ListingId":[1,2,3],"Number of Listings":5,' +
        '"Credits Consumed":4,"FailedListingIds":[2],"Number of Listings Failed":1}'
    }
  ],
  [
    'only a count',
    new BulkActionsAnalyticsMapper({ isDeeplinkFromNotification: false }).map({
      successListingIds: [],
      numberOfListings: 2
    }),
    {
      eventPayLoad:
        '{"Source":"In-App","SuccessfulListingIds":[],"Number of Listings Successful":0,"Number of Listings":2}'
    }
  ],
  [
    'a free ad product',
    new AdProductsAnalyticsMapper({ listing }).map({ ListingID: 7, NoOfCredits: 0 }),
    { ...base, eventPayLoad: '{"ListingID":7,"NoOfCredits":0}' }
  ],
  [
    'a Zephra Pro plan',
    new ZephraProAnalyticsMapper({ listing }).map({ plan_locked: false, slots_left: 0, credits: 0, status: 'new' }),
    { ...base, eventPayLoad: `{${own},"credits":0,"status":"new"}` }
  ],
  [
    'an auto-repost without an end date',
    new AutoRepostAnalyticsMapper({ listing }).map({
      selectTime: nine,
      selectedSchedules: { MONDAY: { scheduleTimes: [nine, nine] }, SUNDAY: { scheduleTimes: [nine] } },
      startDate: nine,
      creditForecast: 0,
      creditsUsed: 0
    }),
    {
      ...base,
      eventPayLoad: `{${own},"selectTime":"09:05","schedule":"MONDAY 09:05, MONDAY 09:05, SUNDAY 09:05","creditsUsed":0}`
    }
  ],
  [
    'an auto-repost with both dates',
    new AutoRepostAnalyticsMapper({ listing: { id: 8, typeCode: 'RENT' } }).map({ startDate: nine, endDate: nine }),
    {
      listingID: '8',
      listingType: 'RENT',
      eventPayLoad: '{"listingId":8,"listingType":"RENT","startDate":"05 Jan 2026","endDate":"05 Jan 2026"}'
    }
  ],
  [
    'quick filters',
    new QuickFiltersAnalyticsMapper().map({
      listingType: 'all',
      page: 'COMP,DEL,EXP',
      sortOption: { sortOption: 'start_date', order: 'desc' }
    }),
    { eventPayLoad: '{"Listing Type":"All","Page":"Past Listings","Sorting Type":"Expiring: Later to Sooner"}' }
  ],
  [
    'a media file',
    new MediaUploadAnalyticsMapper({ listing }).map({ mediaFile: { format: 'jpg' }, size: 0 }),
    { ListingId: 7, eventPayLoad: '{"File Format":"jpg"}' }
  ],
  ['no media file', new MediaUploadAnalyticsMapper({ listing }).map(), { ListingId: 7 }],
  [
    'messages',
    new MessagesAnalyticsMapper().map({ new_message_count: 0 }),
    { eventPayLoad: '{"Count of Unread / New Messages":0}' }
  ],
  ['no messages', new MessagesAnalyticsMapper().map({}), {}],
  [
    'a lead',
    new LeadDetailsAnalyticMapper().map({ otherCtaOnClick: 'notes', timesEnquired: 2 }),
    { eventData: { other_cta: 'notes', enquirer_times: 2 } }
  ],
  [
    'an upsell that isn’t possible',
    new UpsellEntryPointMapper().map({
      data: [
        { product: 'zephra', eligible: true, errors: [{ code: 4, message: 'Sold out' }] },
        { product: 'promoted-listing', eligible: true }
      ],
      listing,
      invalidCase: true
    }),
    {
      eventPayLoad:
        '{"eligible_for_upsell":[],"ineligible_for_upsell":["ZEPHRA","PROMOTED LISTING"],"reason_code_zephra":4,' +
        '"reason_text_zephra":"Sold out","reason_code_pl":null,"reason_text_pl":null}',
      listingID: '7',
      listingType: 'SALE'
    }
  ]
])('%s', (_, sent, expected) => {
  expect(sent).toEqual(expected)
})
