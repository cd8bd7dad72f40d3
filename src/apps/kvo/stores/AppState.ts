import { migrateLocale } from '@core/host-bridge/hostBridge'
import { scriptUpdates } from '@platform/app/scriptUpdates'
import { UserAgent } from '@platform/build/UserAgent'
import { deviceName } from '@platform/device/deviceName'
import { asyncStore } from '@platform/storage/asyncStore'
import { makeAutoObservable, runInAction } from 'mobx'
import { isInternal, type Locale } from '../base/constants/build'
import { ThemeType } from '../base/constants/common'
import { FetchInterval, Interval } from '../base/constants/environments'
import { LOCALIZATION_CONFIG } from '../base/constants/localization'
import { LOGIN_STACK } from '../base/constants/screenNames'
import { flushStores } from './persist'

const DRAFTS = 'login-drafts'

/** The app's settings, and which hints and tips the agent has already seen. */
export class AppState {
  locale: Locale = LOCALIZATION_CONFIG.default
  theme: string = ThemeType.Default
  /** Whether the global loader is visible. */
  isLoading = false
  isNewInstall = true
  /** Texts typed on the screens before the sign-in, without passwords and codes. */
  loginDrafts: Record<string, string> = {}
  /** Whether the link that opened the app has been handled. After a restart, the phone reports the same link again. */
  isOpeningLinkDone = false
  /** Whether the agent was signed out because the tokens couldn't be refreshed. */
  hasSignInEnded = false
  /** Keeps the value of `isOpeningLinkDone` while the app restarts in another language. */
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

  // Tips and introductions for ratings, tools and the public profile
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

  /** Changes the language if this market supports it. Then restarts the app, even if the language hasn't changed. */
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

  /**
   * Restores texts typed before the app restarted in another language. Deletes the saved copy at once, so that the next
   * person doesn't see the texts after a later restart.
   */
  async restoreDrafts(): Promise<void> {
    try {
      const drafts = await asyncStore.getItem(DRAFTS)
      if (!drafts) return
      await asyncStore.removeItem(DRAFTS)
      runInAction(() => {
        this.loginDrafts = JSON.parse(drafts)
      })
    } catch (error) {
      // Don't rethrow: the app waits for this promise at the start, and can start without the saved input.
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
    // Hide the loader here, because the code that was going to hide it doesn't run after a sign-out.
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
