import { Alert } from '@vimble/packages/kelvaro/Alert'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { PromoteChartBar } from '../../../kit/promotion/PromoteChartBar'
import { PromoteTerminatedReason } from '../../../stores/ad-products/campaignTerms'
import type { CampaignReport } from '../CampaignReportService'
import { ReportHeader } from './ReportHeader'

const reasons = Object.values(PromoteTerminatedReason)

interface ReportGraphProps {
  report: CampaignReport
  isPastCampaign?: boolean
}

/** Graph of the impressions per day. If the campaign ended early, also shows the reason. */
export function ReportGraph({ report, isPastCampaign = false }: ReportGraphProps) {
  const { formatMessage } = useLocalize()
  const { appearances, expectedAppearances, startDate, endDate, stopDate } = report
  const reason = reasons.find(each => each === report.terminatedReason)
  return (
    <View style={{ gap: 16 }}>
      <ReportHeader reports={report} isPastCampaign={isPastCampaign} />
      {reason && (
        <Alert color="orange">
          <Alert.Icon />
          <Alert.Layout>
            <Alert.Layout.BodyText numberOfLines={undefined}>
              {formatMessage({ id: `promote_listing.terminated_reason.${reason}` })}
            </Alert.Layout.BodyText>
          </Alert.Layout>
        </Alert>
      )}
      <PromoteChartBar
        data={appearances}
        thresholdValue={expectedAppearances}
        startDate={startDate}
        endDate={stopDate ?? endDate}
        noData={formatMessage({ id: 'promote_listing.report.no_data' })}
      />
    </View>
  )
}
