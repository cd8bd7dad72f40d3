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
import { savedStores } from './persist'

const DRAFTS = 'login-drafts'

/** The settings of the app, and which hints the agent has already seen. */
export class AppState {
  locale: Locale = LOCALIZATION_CONFIG.default
  theme: string = ThemeType.Default
  /** Covers the app with the global loader. */
  isLoading = false
  isNewInstall = true
  /** What has been typed on the screens before the sign-in; passwords and codes are not kept here. */
  loginDrafts: Record<string, string> = {}
  /** The link that opened the app has had its turn. After a restart the phone names it again. */
  isOpeningLinkDone = false
  /** The agent did not sign out: the sign-in could not be renewed. */
  hasSignInEnded = false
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

  /** Changes to a language of this market; the app starts again in any case, or goes on where it cannot. */
  async changeLocale(locale: string): Promise<void> {
    const supported = LOCALIZATION_CONFIG.supported.find(each => each === locale)
    if (supported) {
      this.locale = supported
      migrateLocale(supported)
    }
    if (!scriptUpdates.canReload) return
    this.wasOpeningLinkDone = this.isOpeningLinkDone
    if (Object.keys(this.loginDrafts).length > 0) await asyncStore.setItem(DRAFTS, JSON.stringify(this.loginDrafts))
    await savedStores()
    await scriptUpdates.reload()
  }

  /** Another language leaves alone what has been typed. Whoever comes after any other start is to find none of it. */
  async restoreDrafts(): Promise<void> {
    try {
      const drafts = await asyncStore.getItem(DRAFTS)
      if (!drafts) return
      await asyncStore.removeItem(DRAFTS)
      runInAction(() => {
        this.loginDrafts = JSON.parse(drafts)
      })
    } catch (error) {
      // The start waits for them.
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
    // Whoever was to lower the loader is not called any more.
    this.isLoading = false
    this.hasSignInEnded = false
  }
}

/** What tells about this run of the app only. */
const passing = new Set<string>([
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

export const lastingFields = (state: AppState) =>
  Object.keys(state).filter(field => !passing.has(field)) as (keyof AppState & string)[]
