import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { numberWithCommas } from '../../../base/formats/numbers'
import type { CampaignReport } from '../CampaignReportService'
import { DetailRow } from './DetailRow'

/** Total, average and expected impressions of a campaign. */
export function PerformanceDetail({ report }: { report: CampaignReport }) {
  const { formatMessage } = useLocalize()
  const { appearances, expectedAppearances } = report
  const total = appearances.reduce((sum, { value }) => sum + value, 0)
  const average = Math.round(total / Math.max(1, appearances.length))
  return (
    <View>
      <DetailRow name={formatMessage({ id: 'promote_listing.report.total' })} value={numberWithCommas(total)} />
      <DetailRow name={formatMessage({ id: 'promote_listing.report.average' })} value={numberWithCommas(average)} />
      <DetailRow
        name={formatMessage({ id: 'promote_listing.report.expected' })}
        value={numberWithCommas(expectedAppearances)}
      />
    </View>
  )
}
