import { Icon, Text } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { PriorityDown } from '../../../kit/icons/PriorityDown'
import { PriorityUp } from '../../../kit/icons/PriorityUp'
import type { PriorityKey } from '../../../stores/ad-products/campaignConfig'
import type { CampaignReport } from '../CampaignReportService'
import { CreditAmount } from '../CreditAmount'
import { periodOf } from './campaignDates'
import { DetailRow } from './DetailRow'
import { TotalUsedAmount } from './TotalUsedAmount'

const icons: Record<PriorityKey, typeof PriorityUp> = {
  low: PriorityDown,
  medium: PriorityUp,
  high: PriorityUp,
  highest: PriorityUp
}

/** Status, settings and costs of a campaign. */
export function CampaignDetail({ report }: { report: CampaignReport }) {
  const { formatMessage } = useLocalize()
  const { priority, budget, statusCode, costs } = report
  const isAdCurrency = report.currency === 'ad'
  const total = costs.reduce((sum, { cost }) => sum + Number(cost), 0)
  return (
    <View style={styles.box}>
      <Text role="heading" typography="label/l">
        {formatMessage({ id: 'promote_listing.report.campaign' })}
      </Text>
      <DetailRow
        name={formatMessage({ id: 'promote_listing.report.status' })}
        value={formatMessage({
          id: `promote_listing.campaign_status_code.${statusCode}`,
          defaultMessage: statusCode
        })}
      />
      <DetailRow
        name={formatMessage({ id: 'promote_listing.campaign.listing.priority' })}
        value={
          <View style={styles.priority}>
            <Icon icon={icons[priority]} width={18} height={18} color="icon/active/primary" />
            <Text typography="label/s">{formatMessage({ id: `promote_listing.priority.${priority}` })}</Text>
          </View>
        }
      />
      <DetailRow
        name={formatMessage({ id: 'promote_listing.campaign.listing.daily.budget' })}
        value={<CreditAmount amount={budget} isAdCurrency={isAdCurrency} />}
      />
      <DetailRow
        name={formatMessage({ id: 'promote_listing.campaign.listing.campaign.duration' })}
        value={periodOf(report)}
      />
      <DetailRow
        name={formatMessage({ id: 'promote_listing.report.costs' })}
        value={<CreditAmount amount={total} isAdCurrency={isAdCurrency} />}
      />
      <TotalUsedAmount costData={costs} isAdCurrency={isAdCurrency} />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { gap: 4 },
  priority: { flexDirection: 'row', alignItems: 'center', gap: 4 }
})
