import type { LeadRecord } from '@service/lead-management/LeadRecord'
import type { AppStore } from '../../../stores/AppStore'

/** Lets a new lead count where leads are counted: on the tab, and on its listing if that is held. */
export function refreshAfterLead(store: AppStore, { listingId }: Pick<LeadRecord, 'listingId'>) {
  void store.leads.fetchLeadCount()
  if (listingId) void store.ifAwake('listings')?.reread(listingId)
}
