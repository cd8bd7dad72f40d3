import { migrateLocale } from '@core/host-bridge/hostBridge'
import { asyncStore } from '@platform/asyncStore'
import { deviceName } from '@platform/deviceName'
import { scriptUpdates } from '@platform/scriptUpdates'
import { UserAgent } from '@platform/UserAgent'
import { makeAutoObservable, runInAction } from 'mobx'
import { isInternal, type Locale } from '../base/constants/build'
import { ThemeType } from '../base/constants/common'
import { FetchInterval, Interval } from '../base/constants/environments'
import { LOCALIZATION_CONFIG } from '../base/constants/localization'
import { LOGIN_STACK } from '../base/constants/screenNames'
import { flushStores } from './persist'

const DRAFTS = 'login-drafts'

/** The app's settings, and which hints the agent has already seen. */
export class AppState {
  locale: Locale = LOCALIZATION_CONFIG.default
  theme: string = ThemeType.Default
  /** Shows the global loader. */
  isLoading = false
  isNewInstall = true
  /** Texts typed on the screens before the sign-in, without passwords and codes. */
  loginDrafts: Record<string, string> = {}
  /** Whether the link that opened the app has been handled. The phone reports it again after a restart. */
  isOpeningLinkDone = false
  /** Whether the agent was signed out because the sign-in couldn't be renewed. */
  hasSignInEnded = false
  /** Value of `isOpeningLinkDone` before the app restarted in another language. */
  wasOpeningLinkDone = false
  isAnalyticsEnabled = true
  isAutomationMode = false
  userAgent = UserAgent
  deviceName = ''
  webviewData = { isWebViewSessionInitialized: false }
  initialRootStackRouteName: string | null = null
  remoteConfigFetchInterval: number = isInternal ? FetchInterval.Debug : FetchInterval.Production
  remoteConfigOption: Interval = isInternal ? Interval.Custom : Interval.Production
  _wasMetricsSubmitted = false

  isLeadManagementTabOnPress = false
  isViewAllLeadsOnPress = false
  showNotificationAlert = false
  hasRequestNotificationPermission = false
  trackNotificationOptInOnce = false
  lastDisplayNotificationBanner: string | null = null

  // Listings
  hasDragAndDropTipHasShown = false
  hasListingsOnboardingTooltipShown = false
  hasListingsRedDotShown = false
  hasListingAvailabilityTipShown = false
  isPerformanceBtnTooltipDismissed = false
  hasTipForCrossListedShown = false
  hasfloorplanGalleryTooltipShown = false
  hasPriceRevisionOnBoardScreenShown: string[] = []

  // Ad products
  hasTipForZephraShown = false
  hasZephraOnboardingShown = false
  hasZephraProOnboardingShown = false
  shouldShowNewTagOnZephraUntil: string | null = null
  shouldShowNewTagOnZephraProUntil: string | null = null
  hasTipForPromoteShown = false
  hasPromoteOnboardingShown = false
  hasPromoteMarketingMessageScreenShown = false
  hasInsufficientPcPromotedListingAlertShown = false
  hasGoodbyeSpotlightOnboardingShown = false
  hasDynamicPricingOnboardingShown = false
  hasFeaturedAgentOnboardingShown = false
  hasFeaturedAgentScreenViewed = false

  // Leads, market watch and notifications
  hasLeadsEducationBanner = false
  hasLDMOptionsMenuClicked = false
  hasLDMDownloadPopoverShown = false
  timesWatchlistAlertShown = 0
  timeMarketWatchFeedbackShown: number | null = null
  hasMarketWatchIntoTooltipBeenShown = false
  hasMarketWatchNotificationsOnboardingBeenShown = false
  hasNotificationCenterOnboardingShown = false
  hasNotificationCenterGestureOnboardingShown = false

  // Account and tools
  hasTipsForAgentRatingMoreScreenShown = false
  hasAgentRatingOnboardingShown = false
  hasQuarloOnboardingTooltipShown = false
  hasShownSellWithMeOnboardingModal = false
  sellWithMeAnimationLastShownDate: string | null = null

  constructor() {
    makeAutoObservable(this, { changeLocale: false })
    void this.init()
  }

  async init(): Promise<void> {
    this.userAgent = UserAgent
    this.deviceName = deviceName()
  }

  /** Changes to a language of this market. Restarts the app even for other languages, where that is possible. */
  async changeLocale(locale: string): Promise<void> {
    const supported = LOCALIZATION_CONFIG.supported.find(each => each === locale)
    if (supported) {
      this.locale = supported
      migrateLocale(supported)
    }
    if (!scriptUpdates.canReload) return
    this.wasOpeningLinkDone = this.isOpeningLinkDone
    if (Object.keys(this.loginDrafts).length > 0) await asyncStore.setItem(DRAFTS, JSON.stringify(this.loginDrafts))
    await flushStores()
    await scriptUpdates.reload()
  }

  /** Restores what was typed before a change of language. After any other restart, the next person must not see it. */
  async restoreDrafts(): Promise<void> {
    try {
      const drafts = await asyncStore.getItem(DRAFTS)
      if (!drafts) return
      await asyncStore.removeItem(DRAFTS)
      runInAction(() => {
        this.loginDrafts = JSON.parse(drafts)
      })
    } catch (error) {
      // Don't rethrow, because the start of the app waits for the drafts.
      console.warn('What was typed before the sign-in was not restored', error)
    }
  }

  get wasMetricsSubmitted(): boolean {
    return this._wasMetricsSubmitted
  }

  submitMetrics() {
    this._wasMetricsSubmitted = true
  }

  clear() {
    this.initialRootStackRouteName = LOGIN_STACK
    this._wasMetricsSubmitted = false
    // The code that was going to hide the loader doesn't run after a sign-out.
    this.isLoading = false
    this.hasSignInEnded = false
  }
}

/** Fields that only apply to the current run of the app. */
const temporaryFields = new Set<string>([
  'loginDrafts',
  'isLoading',
  'isOpeningLinkDone',
  'hasSignInEnded',
  'isAutomationMode',
  'userAgent',
  'deviceName',
  'webviewData',
  'initialRootStackRouteName',
  '_wasMetricsSubmitted',
  'isLeadManagementTabOnPress',
  'isViewAllLeadsOnPress',
  'showNotificationAlert'
])

export const persistentFields = (state: AppState) =>
  Object.keys(state).filter(field => !temporaryFields.has(field)) as (keyof AppState & string)[]
