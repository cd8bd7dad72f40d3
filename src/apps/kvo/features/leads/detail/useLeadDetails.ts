import { useFocusEffect, useRoute } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import type { LEADS_DETAIL } from '../../../base/constants/screenNames'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import { useStore } from '../../../stores/StoreProvider'

/**
 * Loads the lead whose ID is in the route's parameters. The returned lead is undefined until it has loaded, even if the
 * store still contains another lead.
 */
export function useLeadDetails() {
  const { leadId, origin = '' } = useRoute<ScreenRoute<typeof LEADS_DETAIL>>().params
  const { leads, leadsDetailService: openLead } = useStore()
  const lead = openLead.data?.leadId === leadId ? openLead.data : undefined
  const requestedId = useRef<string>(undefined)

  const load = useCallback(() => void openLead.fetchLeadDetail({ leadId }), [openLead, leadId])
  useFocusEffect(
    useCallback(() => {
      // Only reload the lead if the store now contains another one, which was opened on top of this screen.
      if (requestedId.current === leadId && openLead.data?.leadId === leadId) return
      requestedId.current = leadId
      openLead.clear()
      openLead.sourcePage = origin
      load()
    }, [openLead, leadId, origin, load])
  )

  const isNew = lead && !lead.isRead
  useEffect(() => {
    if (isNew) void leads.markAsRead({ leadId })
  }, [leads, leadId, isNew])

  return { lead, hasFailed: !lead && !!openLead.fetchStatus.error, isMissing: !lead && openLead.isMissing, load }
}
