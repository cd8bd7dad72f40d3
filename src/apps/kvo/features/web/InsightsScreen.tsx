import { createUrl } from '../../base/addresses/createUrl'
import { useLocalize } from '../../base/contexts/useLocalize'
import { PortalPage } from './PortalPage'

const insightsUrl = createUrl('INSIGHTS_DASHBOARD')

/** How the agent's listings do, as the portal tells it. */
export function InsightsScreen() {
  const { formatMessage, locale } = useLocalize()
  return (
    <PortalPage
      uri={insightsUrl(locale) ?? ''}
      headerTitle={formatMessage({ id: 'web.insights' })}
      useToolbar
      useSafe
    />
  )
}
