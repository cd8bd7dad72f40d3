import { Tabs } from '@vimble/packages/agent-profile/Tabs'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'

interface MarketTypeFiltersProps {
  selectedTabId: string
  onTabChange: (id: string) => void
}

export function MarketTypeFilters({ selectedTabId, onTabChange }: MarketTypeFiltersProps) {
  const t = useAgentsTranslation()
  return (
    <Tabs selectedTabId={selectedTabId} onChange={onTabChange}>
      <Tabs.Tab id="residential" label={t('residential')} />
      <Tabs.Tab id="commercial" label={t('commercial')} />
    </Tabs>
  )
}
