export const IntentType = { Sale: 'SALE', Other: 'OTHER', Buy: 'BUY' } as const

/** Whether an enquiry is about a listing or about the agent. The filters of the inbox have more types. */
export const LeadType = { AgentListing: 'AGENT_LISTING', AgentProfile: 'AGENT_PROFILE' } as const
