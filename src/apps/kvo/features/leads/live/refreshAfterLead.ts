import type { LeadRecord } from '@service/lead-management/LeadRecord'
import type { AppStore } from '../../../stores/AppStore'

/** Updates the lead count after a new lead. Also updates the lead's listing if the app has loaded it. */
export function refreshAfterLead(store: AppStore, { listingId }: Pick<LeadRecord, 'listingId'>) {
  void store.leads.fetchLeadCount()
  if (listingId) void store.getIfCreated('listings')?.reloadListing(listingId)
}
