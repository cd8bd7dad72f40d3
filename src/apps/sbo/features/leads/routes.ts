/** Names of the routes that open on top of the lead inbox. */
export const LEAD_FILTER = 'LeadFilter'
export const LEAD_DETAILS = 'LeadDetails'
export const LEAD_INTEREST_SHOWN_HISTORY = 'LeadInterestShownHistory'

export interface LeadsRoutes {
  [LEAD_FILTER]: undefined
  /** Without `isRead`, the lead counts as unread, and "Back" opens the inbox, unless an editor or a payment is open below. */
  [LEAD_DETAILS]: { leadId: string; isRead?: boolean }
  [LEAD_INTEREST_SHOWN_HISTORY]: undefined
}
