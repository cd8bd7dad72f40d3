/** What the enquirer intends to do. */
export const IntentType = { Sale: 'SALE', Other: 'OTHER', Buy: 'BUY' } as const

/** What a lead is about. The filters have more types. */
export const LeadType = { AgentListing: 'AGENT_LISTING', AgentProfile: 'AGENT_PROFILE' } as const
