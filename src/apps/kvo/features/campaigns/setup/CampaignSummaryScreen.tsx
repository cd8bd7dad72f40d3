import { StackActions, useNavigation, useRoute } from '@react-navigation/native'
import { Divider, Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { Fragment } from 'react'
import {
  PROMOTED_LISTING_ACTIVE_CAMPAIGN,
  type PROMOTED_LISTING_CAMPAIGN_SUMMARY
} from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import { usePaymentLock } from '../../../kit/hooks/usePaymentLock'
import { formatStepValue } from '../../../kit/slider/formatStepValue'
import { useAdCreditsFlag } from '../../../kit/slider/useAdCreditsFlag'
import { settingsOf } from '../../../stores/ad-products/campaignConfig'
import { getListingTitle } from '../../../stores/ad-products/listingFacts'
import { useStore } from '../../../stores/StoreProvider'
import { useOpenedCampaign } from '../useOpenedCampaign'
import { CampaignPage } from './CampaignPage'
import { CampaignState } from './CampaignState'
import { durationText, endWithListing } from './durationText'
import { ShortOfCredits } from './ShortOfCredits'
import { SummarySection } from './SummarySection'
import { summaryItem } from './summaryItem'
import { useCampaignMessages } from './useCampaignMessages'
import { useCustomHeaderLayout } from './useCustomHeaderLayout'

const dayLength = 86_400_000

/** Days until the listing expires, which also ends the campaign. */
const daysLeft = (expiry?: number) =>
  expiry ? Math.max(0, Math.ceil((expiry * 1000 - Date.now()) / dayLength)) : undefined

/** Summary of a new campaign, where the agent pays for the campaign and starts it. */
export const CampaignSummaryScreen = observer(() => {
  const { params } = useRoute<ScreenRoute<typeof PROMOTED_LISTING_CAMPAIGN_SUMMARY>>()
  const { listing } = params
  const { campaignReportService: reports, promotedListingService: service } = useStore()
  const navigation = useNavigation()
  const localize = useLocalize()
  const { formatMessage, locale } = localize
  const hasAdCredits = useAdCreditsFlag()
  const { isLocked, runLocked, continueWhenReady } = usePaymentLock()
  const { showMessage, showRejection } = useCampaignMessages()
  const { isReady, hasFailed, retry } = useOpenedCampaign(listing.id)
  useCustomHeaderLayout(params)

  const { budgetValue, duration, priorityLabel } = service.selectedCampaignConfig
  const expiry = listing.dates?.expiry?.unix
  const finish = () => {
    showMessage(formatMessage({ id: 'promote_listing.started' }, { date: endWithListing(duration, localize, expiry) }))
    // Close the whole stack of campaign screens.
    continueWhenReady(() => navigation.getParent()?.goBack())
  }

  /**
   * Replaces the stack with the report of a campaign that was started earlier or elsewhere, so that the agent doesn't
   * pay for a second one.
   */
  const showRunning = () =>
    navigation.getParent()?.dispatch(StackActions.replace(PROMOTED_LISTING_ACTIVE_CAMPAIGN, { listing }))

  if (!isReady) return <CampaignState hasFailed={hasFailed} retry={retry} />

  const start = () =>
    runLocked(() =>
      service.createCampaign(listing.id, settingsOf(service.selectedCampaignConfig), finish, refusal => {
        showRejection(refusal, 'promote_listing.refused')
        // Don't wait for the reports: without a connection, they take long.
        void reports.fetchReports(listing.id).then(() => reports.activeCampaign && continueWhenReady(showRunning))
      })
    )
  const sections = summaryItem(
    formatMessage,
    formatStepValue(budgetValue, hasAdCredits),
    durationText(duration, localize),
    daysLeft(expiry)
  )
  return (
    <CampaignPage
      id="campaign-summary"
      buttonText={formatMessage({ id: 'promote_listing.start' })}
      isBusy={isLocked}
      onPress={() => void start()}
    >
      <Text typography="label/l" numberOfLines={2}>
        {getListingTitle(listing, locale)}
      </Text>
      <ShortOfCredits />
      {sections.map((section, index) => (
        <Fragment key={section.type}>
          {index > 0 && <Divider />}
          <SummarySection {...section} priority={priorityLabel} />
        </Fragment>
      ))}
    </CampaignPage>
  )
})
