import { useMemo } from 'react'
import { createSharedState } from '../createSharedState'
import { useGetLeadCount } from './useGetLeadCount'

function useLeads() {
  const { leadCount, fetchLeadCount } = useGetLeadCount()
  return useMemo(() => ({ leadCount, fetchLeadCount }), [leadCount, fetchLeadCount])
}

/** What the app knows of the agent's leads. */
export const [LeadManagementProvider, useLeadManagement] = createSharedState(
  useLeads,
  'useLeadManagement must be used within a LeadManagementProvider'
)
