export const LeadQuality = { Hot: 'HOT', Warm: 'WARM', Others: 'COLD,NEW,OLD' } as const
export const LeadType = { Active: 'ACTIVE_LISTING', Inactive: 'INACTIVE_LISTING', Profile: 'AGENT_PROFILE' } as const
export const RoleType = { Agent: 'AGENT', Consumer: 'CONSUMER' } as const

/** A checkbox in the filters. */
export interface FilterOption {
  id: string
  label: string
  /** One code, or several separated by commas. */
  value: string
  checked: boolean
}

interface OptionRow {
  testId: string
  value: string
  label: string
}

export const constructCheckBoxData = (rows: readonly OptionRow[]): FilterOption[] =>
  rows.map(({ testId, value, label }) => ({ id: testId, label, value, checked: label === 'All' }))

/** The filters before the agent has selected anything. */
export const FILTER_INITIAL_STATE = {
  leadQuality: constructCheckBoxData([
    { testId: 'hot', value: LeadQuality.Hot, label: 'Hot' },
    { testId: 'warm', value: LeadQuality.Warm, label: 'Warm' },
    { testId: 'others', value: LeadQuality.Others, label: 'Others' }
  ]),
  leadType: constructCheckBoxData([
    { testId: 'active', value: LeadType.Active, label: 'Active listings' },
    { testId: 'inactive', value: LeadType.Inactive, label: 'Inactive listings' },
    { testId: 'profile', value: LeadType.Profile, label: 'Profile' }
  ]),
  role: constructCheckBoxData([
    { testId: 'agent', value: RoleType.Agent, label: 'Agent' },
    { testId: 'consumer', value: RoleType.Consumer, label: 'Non-Agent' }
  ]),
  source: constructCheckBoxData([
    { testId: 'whatsapp2', value: 'WHATSAPP2', label: 'Kelvaro & Sembrio WhatsApp' },
    { testId: 'whatsapp', value: 'WHATSAPP', label: 'WhatsApp' },
    { testId: 'email', value: 'EMAIL', label: 'Enquiry form' },
    { testId: 'call', value: 'CALL', label: 'Call' },
    { testId: 'phoneReveal', value: 'PHONE_REVEAL', label: 'Phone Reveal' }
  ]),
  unread: false
}

export type FilterState = typeof FILTER_INITIAL_STATE
export type FilterGroup = Exclude<keyof FilterState, 'unread'>

/** Returns the filters with one option toggled. */
export const toggleOption = (filters: FilterState, group: FilterGroup, value: string): FilterState => ({
  ...filters,
  [group]: filters[group].map(option => (option.value === value ? { ...option, checked: !option.checked } : option))
})
