import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { useReturnToApp } from '@platform/app/useReturnToApp'
import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native'
import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import { Surface, Text } from '@vimble/packages/kelvaro'
import { Alert } from '@vimble/packages/kelvaro/Alert'
import { BottomShelf } from '@vimble/packages/kelvaro/BottomShelf'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import {
  type PROMOTED_LISTING_ACTIVE_CAMPAIGN,
  PROMOTED_LISTING_EDIT_CAMPAIGN,
  PROMOTED_LISTING_POST_LISTING_CREATION
} from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation, ScreenRoute } from '../../../base/navigation/Routes'
import { LoadFailure } from '../../../kit/message/LoadFailure'
import { getListingTitle } from '../../../stores/ad-products/listingFacts'
import { useStore } from '../../../stores/StoreProvider'
import { CampaignLinks } from '../CampaignLinks'
import { LoaderContent } from '../LoaderContent'
import { CampaignDetail } from './CampaignDetail'
import { PerformanceDetail } from './PerformanceDetail'
import { ReportGraph } from './ReportGraph'

export const ActiveCampaignScreen = observer(() => {
  const { listing } = useRoute<ScreenRoute<typeof PROMOTED_LISTING_ACTIVE_CAMPAIGN>>().params
  const { campaignReportService: reports, promotedListingService } = useStore()
  const navigation = useNavigation<ScreenNavigation>()
  const { formatMessage, locale } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const measureFooter = useFooterLayout()
  // Drop earlier reports without a running campaign, because one may have started since.
  useEffect(() => {
    if (!reports.activeCampaign) reports.clear()
  }, [reports])
  const load = useCallback(() => void reports.fetchReports(listing.id), [reports, listing.id])
  // Also reload when the agent returns from editing the campaign.
  useFocusEffect(load)
  useReturnToApp(
    useCallback(() => {
      if (!navigation.isFocused()) return
      load()
      // The agent may have bought credits for the campaign outside the app.
      void promotedListingService.fetchCampaignListingStatuses()
    }, [navigation, load, promotedListingService])
  )

  const isOpen = reports.listingId === String(listing.id)
  const report = isOpen ? reports.activeCampaign : undefined
  const isLoaded = isOpen && reports.reports !== null
  if (!isLoaded) {
    if (!isOpen || reports.fetchStatus.loading) return <LoaderContent />
    return <LoadFailure testID="campaign-report-failed" text="promote_listing.report.failed" onRetry={load} />
  }
  const isWaiting = promotedListingService.selectedCampaignsStatusById[listing.id]?.insufficientCredits
  const button = report
    ? {
        primaryLabel: formatMessage({ id: 'promote_listing.edit.title' }),
        onPressPrimary: () =>
          navigation.navigate(PROMOTED_LISTING_EDIT_CAMPAIGN, { listing, campaignId: report.campaignId })
      }
    : {
        primaryLabel: formatMessage({ id: 'promote_listing.promote.your.listing' }),
        onPressPrimary: () => navigation.replace(PROMOTED_LISTING_POST_LISTING_CREATION, { listing })
      }
  return (
    <Surface backgroundColor="fill/neutral/secondary" style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text typography="label/l" numberOfLines={2}>
          {getListingTitle(listing, locale)}
        </Text>
        {report && isWaiting && (
          <Alert color="orange">
            <Alert.Icon />
            <Alert.Layout>
              <Alert.Layout.BodyText numberOfLines={undefined}>
                {formatMessage({ id: 'promote_listing.report.waiting' })}
              </Alert.Layout.BodyText>
            </Alert.Layout>
          </Alert>
        )}
        {report ? (
          <>
            <ReportGraph report={report} />
            <PerformanceDetail report={report} />
            <CampaignDetail report={report} />
          </>
        ) : (
          <Text typography="body/s">{formatMessage({ id: 'promote_listing.report.none' })}</Text>
        )}
        <CampaignLinks listingId={listing.id} />
        <SnackbarSpacer />
      </ScrollView>
      <View onLayout={measureFooter}>
        <BottomShelf id="campaign-report" {...button} style={{ paddingBottom: 16 + bottom }} />
      </View>
    </Surface>
  )
})

const styles = StyleSheet.create({ screen: { flex: 1 }, content: { padding: 16, gap: 24 } })
