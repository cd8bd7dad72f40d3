import { useNavigation, useRoute } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { SnackbarDuration } from '../../../base/constants/common'
import { NO_INTERNET_ERROR } from '../../../base/constants/network'
import {
  PROMOTED_LISTING_CAMPAIGN_SUMMARY,
  type PROMOTED_LISTING_EDIT_CAMPAIGN
} from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation, ScreenRoute } from '../../../base/navigation/Routes'
import { usePaymentLock } from '../../../kit/hooks/usePaymentLock'
import { paidInAdCreditsContext } from '../../../kit/slider/useAdCreditsFlag'
import { type CampaignSettings, settingsOf } from '../../../stores/ad-products/campaignConfig'
import { PaymentErrorCode } from '../../../stores/credits/faults'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import type { CampaignReport } from '../CampaignReportService'
import { useOpenedCampaign } from '../useOpenedCampaign'
import { CampaignControls } from './CampaignControls'
import { CampaignPage } from './CampaignPage'
import { CampaignState } from './CampaignState'
import { ShortOfCredits } from './ShortOfCredits'
import { useCampaignMessages } from './useCampaignMessages'
import { useCustomHeaderLayout } from './useCustomHeaderLayout'
import { useEditCampaignReport } from './useEditCampaignReport'

/** Settings of a new campaign. The agent pays on the next screen, after a summary. */
const NewCampaign = observer(({ listing }: { listing: Listing }) => {
  const { navigate } = useNavigation<ScreenNavigation>()
  const { formatMessage } = useLocalize()
  const { isReady, hasFailed, retry, choose } = useOpenedCampaign(listing.id)
  if (!isReady) return <CampaignState hasFailed={hasFailed} retry={retry} />
  return (
    <CampaignPage
      id="edit-campaign"
      buttonText={formatMessage({ id: 'common.next' })}
      onPress={() => navigate(PROMOTED_LISTING_CAMPAIGN_SUMMARY, { listing })}
    >
      <CampaignControls choose={choose} />
    </CampaignPage>
  )
})

const settingNames = ['budget', 'priority', 'duration'] as const
const ownSettingsOf = ({ budget, priority, duration }: CampaignReport): CampaignSettings => ({
  budget,
  priority,
  duration
})

const RunningCampaign = observer(({ listing, report }: { listing: Listing; report: CampaignReport }) => {
  const { campaignReportService: reports, promotedListingService: service } = useStore()
  const navigation = useNavigation()
  const { formatMessage } = useLocalize()
  const { isLocked, runLocked, continueWhenReady } = usePaymentLock()
  const { confirmEdit } = useEditCampaignReport()
  const { showMessage, showRejection } = useCampaignMessages()
  const { startDate, appearances } = report
  const settings = ownSettingsOf(report)
  const { isReady, hasFailed, retry, choose } = useOpenedCampaign(listing.id, { isFirstScreen: true, settings })
  /** Last known settings of the campaign on the server. */
  const serverSettings = useRef(settings)
  const edits = useRef<Partial<CampaignSettings>>({})
  if (!isReady) return <CampaignState hasFailed={hasFailed} retry={retry} />

  const edit = (changes: Partial<CampaignSettings>) => {
    Object.assign(edits.current, changes)
    // Drop edits that the agent has undone. Sending them could overwrite changes made elsewhere.
    for (const name of settingNames)
      if (edits.current[name] === serverSettings.current[name]) delete edits.current[name]
    choose(changes)
  }
  const loadCampaign = async () => {
    await reports.fetchReports(listing.id)
    return reports.fetchStatus.loaded ? reports.activeCampaign : undefined
  }
  const save = () =>
    runLocked(async () => {
      const current = await loadCampaign()
      if (current?.campaignId !== report.campaignId) {
        const isOffline = reports.fetchStatus.error === NO_INTERNET_ERROR
        return showRejection(isOffline ? { code: PaymentErrorCode.Offline } : {}, 'promote_listing.edit_refused')
      }
      // Update the settings that the agent hasn't edited, because they may have been changed elsewhere.
      serverSettings.current = ownSettingsOf(current)
      choose({ ...serverSettings.current, ...edits.current })
      const newSettings = settingsOf(service.selectedCampaignConfig)
      const isSaved = async () => {
        const saved = await loadCampaign()
        return saved && settingNames.every(name => saved[name] === newSettings[name])
      }
      await service.editCampaign(
        newSettings,
        listing.id,
        () => {
          showMessage(formatMessage({ id: 'promote_listing.edited' }))
          reports.applySettings(report.campaignId, newSettings)
          continueWhenReady(navigation.goBack)
        },
        refusal =>
          // Replace the standard message, which warns of an uncertain payment: editing costs nothing.
          refusal.code === PaymentErrorCode.OutcomeUnknown
            ? showMessage(formatMessage({ id: 'promote_listing.edit_unknown' }), SnackbarDuration.DurationToRead)
            : showRejection(refusal, 'promote_listing.edit_refused'),
        isSaved
      )
    })
  return (
    <CampaignPage
      id="edit-campaign"
      buttonText={formatMessage({ id: 'common.save' })}
      isBusy={isLocked}
      onPress={() => confirmEdit(() => void save())}
    >
      <CampaignControls choose={edit} startDate={startDate} startedDays={appearances.length} />
      {/* Keep the warning below the controls: above, it would push them away from under a finger. */}
      <ShortOfCredits />
    </CampaignPage>
  )
})

/** Screen to edit the settings of a new or running campaign. */
export const EditCampaignScreen = observer(() => {
  const { params } = useRoute<ScreenRoute<typeof PROMOTED_LISTING_EDIT_CAMPAIGN>>()
  const { campaignReportService: reports } = useStore()
  const { listing, campaignId } = params
  useCustomHeaderLayout(params)
  const isLoaded = reports.listingId === String(listing.id)
  const report = isLoaded ? reports.reports?.find(each => each.campaignId === campaignId) : undefined
  const fetchReports = () => void reports.fetchReports(listing.id)
  // biome-ignore lint/correctness/useExhaustiveDependencies: after a failure, only the agent retries
  useEffect(() => {
    if (campaignId !== undefined && !report) fetchReports()
  }, [campaignId, listing.id])

  if (campaignId === undefined) return <NewCampaign key={listing.id} listing={listing} />
  if (report) {
    return (
      <paidInAdCreditsContext.Provider value={report.currency === 'ad'}>
        <RunningCampaign key={campaignId} listing={listing} report={report} />
      </paidInAdCreditsContext.Provider>
    )
  }
  return <CampaignState hasFailed={isLoaded && !reports.fetchStatus.loading} retry={fetchReports} />
})
