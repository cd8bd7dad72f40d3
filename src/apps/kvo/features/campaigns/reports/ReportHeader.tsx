import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { PastCampaign } from '../CampaignReportService'
import { periodOf } from './campaignDates'

interface ReportHeaderProps {
  reports: Pick<PastCampaign, 'startDate' | 'endDate' | 'stopDate' | 'campaignId'>
  isPastCampaign: boolean
}

export function ReportHeader({ reports, isPastCampaign }: ReportHeaderProps) {
  const { formatMessage } = useLocalize()
  const { campaignId } = reports
  return (
    <View style={{ gap: 4 }}>
      <Text {...injectViewId('performance-overview')} role="heading" typography="label/l">
        {formatMessage({ id: 'promote_listing.performance.overiew' })}
      </Text>
      {isPastCampaign && (
        <Text {...injectViewId('performance-duration')} typography="body/xs" color="text/active/secondary">
          {`${periodOf(reports)} ${formatMessage({ id: 'promote_listing.campaign.id' }, { campaignId })}`}
        </Text>
      )}
    </View>
  )
}
