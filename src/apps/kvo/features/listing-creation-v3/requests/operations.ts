import type { Lcv3Store } from '../store/Lcv3Store'
import type { ListingData, Partly } from '../store/ListingData'
import type { ListingPricesAnswer, ModuleName, Project } from '../store/states'

/** Reads a listing into the store, and its project unless that is told not to. */
export const fetchListingDetails = async (
  _listingId: number,
  _store: Lcv3Store,
  _withProject = true
): Promise<Partly<ListingData>> => ({})

/** Saves the listing, and gives it as the service has it now; nothing without an id. */
export const updateListing = async (_store: Lcv3Store): Promise<Partly<ListingData> | undefined> => undefined

export const fetchListingPrices = async (_listingId: number, _store: Lcv3Store): Promise<ListingPricesAnswer> => ({})

/** Takes the project's facts over into the listing. `isAutoFetch` is false when the agent has just chosen it. */
export const fetchProjectDetailFromPellwyn = async (
  _: { propertyId: number; isAutoFetch?: boolean },
  _store: Lcv3Store
): Promise<Project | undefined> => undefined

/** Asks the licence register for the number that the agent has typed. */
export const fetchAgentValidCeaRegistrationNo = async (
  _store: Lcv3Store
): Promise<{ salespersonName: string; isValidCeaNo: boolean } | undefined> => undefined

/** Makes the draft on the server. Tells whether the agent may go on, and them why not. */
export const createListingHandler = async (_store: Lcv3Store): Promise<boolean> => true

/** Saves the draft. Tells whether the agent may go on, and them why not. */
export const updateListingHandler = async (
  _store: Lcv3Store,
  _ignoredModules: readonly ModuleName[] = []
): Promise<boolean> => true
