import { useRoute } from '@react-navigation/native'
import { Surface } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { PROMOTED_LISTING_PAST_CAMPAIGN } from '../../../base/constants/screenNames'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import { LoadFailure } from '../../../kit/message/LoadFailure'
import { useStore } from '../../../stores/StoreProvider'
import { LoaderContent } from '../LoaderContent'
import { CampaignDetail } from './CampaignDetail'
import { getPastCampaignDetail } from './getPastCampaignDetail'
import { PerformanceDetail } from './PerformanceDetail'
import { ReportGraph } from './ReportGraph'

export const PastCampaignScreen = observer(() => {
  const { listingId, campaignId } = useRoute<ScreenRoute<typeof PROMOTED_LISTING_PAST_CAMPAIGN>>().params
  const { campaignReportService: reports } = useStore()
  const { bottom } = useSafeAreaInsets()
  const isOpen = reports.listingId === String(listingId)
  const report = isOpen ? getPastCampaignDetail({ pastCampaignList: reports.pastCampaignList, campaignId }) : undefined
  const load = () => void reports.fetchReports(listingId)
  // biome-ignore lint/correctness/useExhaustiveDependencies: after a failure, only the agent retries
  useEffect(() => {
    if (!report) load()
  }, [listingId, campaignId])

  if (!report) {
    if (!isOpen || reports.fetchStatus.loading) return <LoaderContent />
    return <LoadFailure testID="past-campaign-failed" text="promote_listing.report.failed" onRetry={load} />
  }
  return (
    <Surface backgroundColor="fill/neutral/secondary" style={styles.screen}>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: 24 + bottom }]}>
        <ReportGraph report={report} isPastCampaign />
        <PerformanceDetail report={report} />
        <CampaignDetail report={report} />
      </ScrollView>
    </Surface>
  )
})

const styles = StyleSheet.create({ screen: { flex: 1 }, content: { padding: 16, gap: 24 } })
