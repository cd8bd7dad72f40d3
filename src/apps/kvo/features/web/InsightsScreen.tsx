import { createUrl } from '../../base/addresses/createUrl'
import { useLocalize } from '../../base/contexts/useLocalize'
import { PortalPage } from './PortalPage'

const insightsUrl = createUrl('INSIGHTS_DASHBOARD')

/** The portal's page about the performance of the agent's listings. */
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
