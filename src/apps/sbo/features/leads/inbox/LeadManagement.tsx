import { useEffect } from 'react'
import { MenuButton } from '../../../kit/menu/MenuButton'
import { RootView } from '../../../kit/RootView'
import { useLeadManagement } from '../../../stores/leads/useLeadManagement'
import { useSseEventBridgeListener } from '../live/useSseEventBridgeListener'

/** The agent's leads. */
export function LeadManagement() {
  const { refreshLeads } = useLeadManagement()
  useSseEventBridgeListener(true)
  useEffect(() => void refreshLeads(), [refreshLeads])
  return (
    <RootView>
      <MenuButton />
    </RootView>
  )
}
