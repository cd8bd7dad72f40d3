import { AppState } from './AppState'
import type { Features } from './Features'
import { ListingManagementWebview } from './ListingManagementWebview'

const storeWith = (isOn?: boolean) =>
  new ListingManagementWebview(new AppState(), { data: { 'listing-management-v3-app': isOn } } as unknown as Features)

test('hints are shown once, and only with the web page', () => {
  const store = storeWith(true)
  expect([store.isShowOnboardingTooltip, store.isShowRedDot]).toEqual([true, true])
  store.setHasListingsRedDotShown(true)
  expect([store.isShowOnboardingTooltip, store.isShowRedDot]).toEqual([true, false])
  store.setHasListingsOnboardingTooltipShown(true)
  expect(store.isShowOnboardingTooltip).toBe(false)
  expect([storeWith().isShowOnboardingTooltip, storeWith(false).isShowRedDot]).toEqual([false, false])
})

test('the page gets the latest filters once', () => {
  const store = storeWith(true)
  const send = jest.fn()
  const page = { current: { send } }
  store.setListingFilters({ listingStatus: 'DRAFT', listingId: '17', productType: 'zephra' })
  store.setListingFilters({ listingStatus: 'ACT' })
  store.dispatchUpdateListingsFilters({ current: null })
  store.dispatchUpdateListingsFilters(page)
  store.dispatchUpdateListingsFilters(page)
  expect(send.mock.calls).toEqual([
    [
      'handleWebviewMessage',
      { action: 'updateListingsFilters', metadata: { listingStatus: 'ACT', productType: '', freeText: '' } }
    ]
  ])
  store.setListingFilters({ listingStatus: '', listingId: '17' })
  store.dispatchUpdateListingsFilters(page)
  expect([send.mock.calls.length, store.listingId]).toEqual([1, '17'])
})
