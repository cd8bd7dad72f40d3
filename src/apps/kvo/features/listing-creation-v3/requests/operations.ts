import { bestEffort } from '@core/network/bestEffort'
import { TimeoutError } from '@core/network/errors'
import { withTimeout } from '@core/network/exchange'
import { COUNTRY } from '../../../base/constants/build'
import { ListingType, TenancyType } from '../../../base/constants/listingCodes'
import { rememberLoadedMask } from '../rules/locationMask'
import { ListingActions } from '../store/actions'
import { countOpening } from '../store/editorClosed'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { DeepPartial, ListingData } from '../store/ListingData'
import type { ListingPricesResponse } from '../store/states'
import { rememberSaved } from './lastKnown'
import { getLatestProduct, getListingDetailsById, getListingPrices, verifyAgent } from './listingRequests'
import { fetchProjectDetailFromPellwyn } from './project'
import { toFormListing } from './toFormListing'

export { fetchProjectDetailFromPellwyn } from './project'
export { createListingHandler, saveListing, updateListing, updateListingHandler } from './saving'

/** How long opening a listing waits for its project, in ms. */
const projectTimeout = 5000

/**
 * Adds the current date to a vacant home for sale. Only do this when the listing is opened: the form clears the date, so
 * each save would find a change.
 */
function withTenancyDate(listing: DeepPartial<ListingData>): DeepPartial<ListingData> {
  const { value, tenantedUntilDate } = listing.propertyUnit?.tenancy ?? {}
  const isVacant = listing.typeCode === ListingType.Sale && value === TenancyType.Untenanted
  if (!isVacant || tenantedUntilDate) return listing
  const date = new Date()
  const now = { date: date.toDateString(), unix: Math.floor(date.getTime() / 1000) }
  return { ...listing, propertyUnit: { ...listing.propertyUnit, tenancy: { value, tenantedUntilDate: now } } }
}

/** Loads a listing into the store, and its project, too, unless `withProject` is false. */
export function fetchListingDetails(
  listingId: number,
  store: Lcv3Store,
  withProject = true
): Promise<DeepPartial<ListingData>> {
  const loading = loadListing(listingId, store, withProject)
  countOpening(listingId, store, loading)
  return loading
}

async function loadListing(listingId: number, store: Lcv3Store, withProject: boolean) {
  const { agentId, locale } = store.globals
  const products = bestEffort(getLatestProduct(listingId, agentId, locale))
  const response = await getListingDetailsById({ listingId, agentId, locale })
  const propertyId = response.property?.id
  if (propertyId && withProject) {
    // After the timeout, the project is still added once it arrives.
    await withTimeout(projectTimeout, fetchProjectDetailFromPellwyn({ propertyId }, store)).catch(error => {
      if (!(error instanceof TimeoutError)) throw error
    })
  }
  const latest = (await products)?.[0]
  const listingData = { ...withTenancyDate(toFormListing(response, store)), products: latest?.products ?? undefined }
  store.listingDispatch({ type: ListingActions.UpdateListingAfterFetching, payload: { listingData, locale } })
  rememberSaved(store, listingData)
  rememberLoadedMask(store)
  return listingData
}

/** Loads the prices for posting the listing. */
export async function fetchListingPrices(listingId: number, store: Lcv3Store): Promise<ListingPricesResponse> {
  try {
    const { agentId } = store.globals
    const prices = await getListingPrices({ listingId, locale: 'en', region: COUNTRY, agentId })
    if (prices.errors?.length) throw new Error("Couldn't fetch listing prices")
    store.listingDispatch({ type: ListingActions.UpdateListingPrices, payload: prices })
    return prices
  } catch (error) {
    store.listingDispatch({ type: ListingActions.UpdateNotFound, payload: true })
    throw error
  }
}

/** Verifies the CEA number that the agent has entered. */
export async function fetchAgentValidCeaRegistrationNo(
  store: Lcv3Store
): Promise<{ salespersonName: string; isValidCeaNo: boolean }> {
  const enteredNumber = () => store.listing.data.agent.alternativeCeaRegistrationNo
  const number = enteredNumber()
  if (!number) throw new Error('Please enter CEA number')
  const { agentId, locale } = store.globals
  const found = await verifyAgent(number, agentId, locale)
  const payload = { salespersonName: found.salesperson_name, isValidCeaNo: found.registration_no === number }
  // The agent may have changed the number meanwhile.
  if (enteredNumber() === number) store.listingDispatch({ type: ListingActions.UpdateCeaRegistrationDetails, payload })
  return payload
}
