import { networkState } from '@platform/networkState'
import { useAppStateUtils } from '@platform/useAppStateUtils'
import { useEffectEvent } from '@platform/useEffectEvent'
import type { LeadRecord } from '@service/lead-management/LeadRecord'
import { LeadStream } from '@service/lead-management/LeadStream'
import { useEffect, useRef, useState } from 'react'
import { useAppContext } from '../../../base/app-context/AppContext'
import { AuthenticationHandler } from '../../../base/sign-in/AuthenticationHandler'
import type { NewLeadEvent } from '../../../stores/leads/useGetLeads'
import { useLeadManagement } from '../../../stores/leads/useLeadManagement'
import { useUser } from '../../../stores/user/useUser'

/** Hears of the agent's new leads for as long as it is wanted. */
export function useSseEventBridgeListener(isWanted: boolean): void {
  const { leadManagement } = useAppContext().urls
  const agentId = useUser().user?.id
  const leads = useLeadManagement()
  /** How many were unread before the tokens were renewed. */
  const known = useRef<number | null>(null)

  const announce = (event: NewLeadEvent) => leads.setNewLeadEventDetails(events => [...events, event])
  const onLead = useEffectEvent((lead: LeadRecord) => {
    announce(lead)
    void leads.fetchLeadCount()
  })
  const onGap = useEffectEvent(async () => {
    const before = known.current ?? leads.leadCount.unread ?? 0
    known.current = null
    const now = await leads.fetchLeadCount()
    if (now !== undefined && now > before) announce({})
  })
  const renewToken = useEffectEvent(() => {
    // Before the first stream, the list brings whatever has come.
    if (stream.hasBeenOpen) known.current ??= leads.leadCount.unread ?? 0
    // Its answer brings the new ones.
    return leads.fetchLeadCount()
  })
  const getAgentId = useEffectEvent(() => agentId)
  const requestFor = useEffectEvent((id: string | number, token: string) => ({
    address: `${leadManagement}/sse/event-bridge?agentId=${id}&jwt=${token}`
  }))
  const [stream] = useState(
    () =>
      new LeadStream({
        getAgentId,
        getAccessToken: AuthenticationHandler.getIdTokenFromAuthCookie,
        renewToken,
        requestFor,
        onLead,
        onGap
      })
  )

  // biome-ignore lint/correctness/useExhaustiveDependencies: another agent or service has another stream
  useEffect(() => {
    if (!isWanted) return
    void stream.initializeSSE()
    return () => stream.close()
  }, [stream, isWanted, agentId, leadManagement])

  // Whatever kept the stream down may be over.
  useEffect(() => networkState.observe(({ isConnected }) => void (isConnected && stream.resume())), [stream])
  useAppStateUtils(stream.resume)
}
