import { useAppStateUtils } from '@platform/app/useAppStateUtils'
import { useWhenOnline } from '@platform/network/useWhenOnline'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import type { LeadRecord } from '@service/lead-management/LeadRecord'
import { LeadStream } from '@service/lead-management/LeadStream'
import { useEffect, useState } from 'react'
import { useAppContext } from '../../../base/app-context/AppContext'
import { AuthenticationHandler } from '../../../base/sign-in/AuthenticationHandler'
import type { NewLeadEvent } from '../../../stores/leads/useGetLeads'
import { useLeadManagement } from '../../../stores/leads/useLeadManagement'
import { useUser } from '../../../stores/user/useUser'

/** Listens for new leads while `isEnabled` is true. */
export function useSseEventBridgeListener(isEnabled: boolean): void {
  const { leadManagement } = useAppContext().urls
  const agentId = useUser().user?.id
  const leads = useLeadManagement()

  const addNewLead = (event: NewLeadEvent) => leads.setNewLeadEventDetails(events => [...events, event])
  const onLead = useEffectEvent((lead: LeadRecord) => {
    addNewLead(lead)
    void leads.fetchLeadCount()
  })
  const onGap = useEffectEvent(async () => {
    void leads.fetchLeadCount()
    if (await leads.hasNewerLeads()) addNewLead({})
  })
  // Refresh expired tokens by loading the number of leads, because the response to any request contains new tokens.
  const reloadLeadCount = useEffectEvent(() => leads.fetchLeadCount())
  const getAgentId = useEffectEvent(() => agentId)
  const requestFor = useEffectEvent((id: string | number, token: string) => ({
    address: `${leadManagement}/sse/event-bridge?agentId=${id}&jwt=${token}`
  }))
  const [stream] = useState(
    () =>
      new LeadStream({
        getAgentId,
        getAccessToken: AuthenticationHandler.getIdTokenFromAuthCookie,
        refreshAccessToken: reloadLeadCount,
        requestFor,
        onLead,
        onGap
      })
  )

  // biome-ignore lint/correctness/useExhaustiveDependencies: reconnect when the agent or the service changes
  useEffect(() => {
    if (!isEnabled) return
    void stream.initializeSSE()
    return () => stream.close()
  }, [stream, isEnabled, agentId, leadManagement])

  useWhenOnline(stream.resume)
  useAppStateUtils(stream.resume)
}
