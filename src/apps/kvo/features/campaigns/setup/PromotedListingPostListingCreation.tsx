import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { StackActions, useFocusEffect, useIsFocused, useNavigation, useRoute } from '@react-navigation/native'
import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import { Surface, Text } from '@vimble/packages/kelvaro'
import { BottomShelf } from '@vimble/packages/kelvaro/BottomShelf'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import {
  PROMOTE_MARKETING_MESSAGE,
  PROMOTED_LISTING_ACTIVE_CAMPAIGN,
  PROMOTED_LISTING_EDIT_CAMPAIGN,
  type PROMOTED_LISTING_POST_LISTING_CREATION
} from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import type { ScreenNavigation, ScreenRoute } from '../../../base/navigation/Routes'
import { LISTING_QUALITY_SCORE } from '../../../stores/ad-products/campaignTerms'
import { getListingTitle } from '../../../stores/ad-products/listingFacts'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { CampaignLinks } from '../CampaignLinks'
import { useOpenedCampaign } from '../useOpenedCampaign'
import { ActionBanner } from './ActionBanner'
import { CampaignState } from './CampaignState'
import { LowQualityScoreView } from './LowQualityScoreView'
import { introductionIn } from './onboardings'
import { PlatformViewTabs } from './PlatformViewTabs'

/** Opens the onboarding for promoted listings before an agent's first campaign. */
function useIntroduction() {
  const { appState, promotedListingService } = useStore()
  const { navigate } = useNavigation<ScreenNavigation>()
  const isNew = Object.keys(promotedListingService.selectedCampaignsStatusById).length === 0
  const isDue =
    isNew && !appState.hasPromoteMarketingMessageScreenShown && introductionIn(appState.locale) !== undefined
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the screen opens
  useEffect(() => {
    if (isDue) navigate(PROMOTE_MARKETING_MESSAGE)
  }, [])
}

/**
 * Opens the report if a campaign is already running, so that the agent doesn't pay for a second one. The card that
 * opened this screen may have been outdated.
 */
function useRunningCampaign(listing: Listing) {
  const { campaignReportService: reports } = useStore()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  // Wait for the latest reports, because the campaign in earlier ones may have ended since.
  const [isUpToDate, setUpToDate] = useState(false)
  useEffect(() => void reports.fetchReports(listing.id).then(setUpToDate), [reports, listing.id])
  const isRunning = isUpToDate && reports.listingId === String(listing.id) && reports.activeCampaign !== undefined
  useEffect(() => {
    if (!isRunning || !isFocused) return
    navigation.getParent()?.dispatch(StackActions.replace(PROMOTED_LISTING_ACTIVE_CAMPAIGN, { listing }))
  }, [isRunning, isFocused, navigation, listing])
}

/** Returns the latest version of the listing, since the agent may have followed the advice to improve it. */
function useLatestListing(openedListing: Listing): Listing {
  const { listings } = useStore()
  const { id } = openedListing
  const latest = listings.getListingById(id) ?? openedListing
  const isAdvised = latest.qualityScore < LISTING_QUALITY_SCORE
  useFocusEffect(
    useCallback(() => {
      if (isAdvised) void listings.fetchListing({ requestData: { listingId: id } })
    }, [listings, id, isAdvised])
  )
  return latest
}

/** Offers to promote a listing. Despite the screen's name, the listing doesn't have to be new. */
export const PromotedListingPostListingCreation = observer(() => {
  const { params } = useRoute<ScreenRoute<typeof PROMOTED_LISTING_POST_LISTING_CREATION>>()
  const listing = useLatestListing(params.listing)
  const { appState, promotedListingService: service } = useStore()
  const { navigate } = useNavigation<ScreenNavigation>()
  const { formatMessage, locale } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const measureFooter = useFooterLayout()
  const { isReady, hasFailed, retry } = useOpenedCampaign(listing.id, { isFirstScreen: true })
  useIntroduction()
  useEffect(() => {
    if (isReady) void service.getTotalSimilarCampaigns(listing.id)
  }, [isReady, service, listing.id])

  useRunningCampaign(params.listing)

  const count = service.totalSimilarListing
  return (
    <Surface backgroundColor="fill/neutral/secondary" style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text typography="label/l" numberOfLines={2}>
          {getListingTitle(listing, locale)}
        </Text>
        {/* Left out after a failure, so that the retry button is in view. */}
        {listing.qualityScore < LISTING_QUALITY_SCORE && !hasFailed && <LowQualityScoreView listing={listing} />}
        <ActionBanner disabled={!introductionIn(appState.locale)} />
        {isReady ? (
          <>
            <View style={styles.preview}>
              <Text role="heading" typography="label/m">
                {formatMessage({ id: 'promote_listing.preview' })}
              </Text>
              <PlatformViewTabs />
            </View>
            {count > 0 && (
              <Text typography="body/s" color="text/active/secondary">
                {formatMessage({ id: localeSingularOrMultiple('promote_listing.similar', count) }, { count })}
              </Text>
            )}
          </>
        ) : (
          <CampaignState hasFailed={hasFailed} retry={retry} />
        )}
        <CampaignLinks listingId={listing.id} />
        <SnackbarSpacer />
      </ScrollView>
      <View onLayout={measureFooter}>
        <BottomShelf
          id="promote-set-up"
          primaryLabel={formatMessage({ id: 'promote_listing.set_up' })}
          // Wait for the campaign's config. A late response would overwrite the settings from the next screen.
          isPrimaryDisabled={!isReady || service.fetchStatus.loading}
          onPressPrimary={() => navigate(PROMOTED_LISTING_EDIT_CAMPAIGN, { listing, fromListingCreation: true })}
          style={{ paddingBottom: 16 + bottom }}
        />
      </View>
    </Surface>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { padding: 16, gap: 20 },
  preview: { gap: 12 }
})
