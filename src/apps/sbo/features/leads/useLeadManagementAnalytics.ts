import { useQuery } from '@apollo/client/react'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { Platform } from 'react-native'
import { SegmentAnalytics } from '../../base/services/SegmentAnalytics'
import { INVENTORY_QUERY } from '../../stores/credits/INVENTORY_QUERY'
import { Marketplaces } from '../../stores/leads/Lead'
import { useUser } from '../../stores/user/useUser'

export const LEAD_MANAGEMENT_ACTIONS = {
  LEAD_MANAGEMENT_LANDING: 'landing',
  LEAD_MANAGEMENT_DETAILS: 'click_lead_details',
  LEAD_MANAGEMENT_DETAILS_CTA: 'click_cta_from_lead_details',
  LEAD_MANAGEMENT_NEW_LEADS_PROMPT_IMPRESSION: 'new_leads_prompt',
  LEAD_MANAGEMENT_NEW_LEADS_PROMPT_CLICK: 'new_leads_click',
  LEAD_MANAGEMENT_FILTER_SEARCH: 'click_filter_search',
  LEAD_MANAGEMENT_OTHER_CTA: 'click_main_page_other_cta',
  LEAD_MANAGEMENT_DETAILS_OTHER_CTA: 'click_lead_details_other_cta'
} as const

type Action = (typeof LEAD_MANAGEMENT_ACTIONS)[keyof typeof LEAD_MANAGEMENT_ACTIONS]

const NAME = 'unified_lead_management'

/** Logs what the agent does with their leads. */
export function useLeadManagementAnalytics() {
  const { user } = useUser()
  // Until this query has loaded, events lack the type of the agent's subscription package.
  const { data } = useQuery(INVENTORY_QUERY, {
    variables: { isActive: true, skipSpecialist: true },
    fetchPolicy: 'cache-first'
  })

  const sendEvent = useEffectEvent((action: Action, eventData?: Record<string, unknown>) =>
    SegmentAnalytics.event(NAME, {
      action,
      category: NAME,
      label: 'event',
      eventData,
      metaData: {
        agentId: user?.id,
        platform: 'Mobile App',
        device: Platform.OS,
        marketplace: Marketplaces.Sbo,
        accountType: 'NORMAL',
        packageType: data?.subscription?.[0]?.name ?? undefined
      }
    })
  )
  return { sendEvent }
}
