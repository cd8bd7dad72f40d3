import { useFocusEffect, useRoute } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import type { LEADS_DETAIL } from '../../../base/constants/screenNames'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import { useStore } from '../../../stores/StoreProvider'

/** Loads the lead of the route. Never returns another lead meanwhile. */
export function useOpenLead() {
  const { leadId, origin = '' } = useRoute<ScreenRoute<typeof LEADS_DETAIL>>().params
  const { leads, leadsDetailService: open } = useStore()
  const lead = open.data?.leadId === leadId ? open.data : undefined
  const requestedId = useRef<string>(undefined)

  const load = useCallback(() => void open.fetchLeadDetail({ leadId }), [open, leadId])
  useFocusEffect(
    useCallback(() => {
      // Load again if another lead, opened on top of this one, has replaced it in the store.
      if (requestedId.current === leadId && open.data?.leadId === leadId) return
      requestedId.current = leadId
      open.clear()
      open.sourcePage = origin
      load()
    }, [open, leadId, origin, load])
  )

  const isNew = lead && !lead.isRead
  useEffect(() => {
    if (isNew) void leads.markAsRead({ leadId })
  }, [leads, leadId, isNew])

  return { lead, hasFailed: !lead && !!open.fetchStatus.error, isMissing: !lead && open.isMissing, load }
}
