/** What the enquirer has in mind. */
export const IntentType = { Sale: 'SALE', Other: 'OTHER', Buy: 'BUY' } as const

/** What a lead is about. The filters tell more kinds apart. */
export const LeadType = { AgentListing: 'AGENT_LISTING', AgentProfile: 'AGENT_PROFILE' } as const
