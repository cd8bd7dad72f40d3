import { useFocusEffect, useRoute } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import type { LEADS_DETAIL } from '../../../base/constants/screenNames'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import { useStore } from '../../../stores/StoreProvider'

/** Loads the lead that the route names. Until it is there, nothing of another one is shown. */
export function useOpenLead() {
  const { leadId, origin = '' } = useRoute<ScreenRoute<typeof LEADS_DETAIL>>().params
  const { leads, leadsDetailService: open } = useStore()
  const lead = open.data?.leadId === leadId ? open.data : undefined
  const asked = useRef<string>(undefined)

  const load = useCallback(() => void open.fetchLeadDetail({ leadId }), [open, leadId])
  useFocusEffect(
    useCallback(() => {
      // A lead that was opened over this one has taken its place in the store.
      if (asked.current === leadId && open.data?.leadId === leadId) return
      asked.current = leadId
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
