/** Keys of the data that Sembrio stores on the device. */
export const KEY = {
  languageCode: 'LanguageCode',
  uuid: 'UUID',
  user: 'User',
  referenceData: 'ReferenceData',
  referenceDataPropertyType: 'ReferenceDataPropertyType',
  authToken: 'AuthToken',
  signInHasEnded: 'SignInHasEnded',
  isAutomationTest: 'IsAutomationTest',
  lsotNewFlowTooltip: 'LSOTNewFlowTooltip',
  hideSubWarning: 'HideSubscriptionExpiredWarning',
  notificationPermissionPrompted: 'NotificationPermissionPrompted',
  crossListingOnBoardingSlidePromptedV2: 'CrossListingOnBoardingSlidePromptedV2',
  displayRemainingCreditsIntroTooltipV2: 'DisplayRemainingCreditsIntroTooltipV2',
  displayStep1LocationDisclaimerCount: 'DisplayStep1LocationDisclaimer',
  marketWatchOnboardingPopup: 'MarketWatchOnboardingPopup',
  listingsV3OnboardingTooltip: 'ListingsV3OnboardingTooltip',
  listingsV3RedDot: 'ListingsV3RedDot',
  newQuarloOnboardingTooltip: 'NewQuarloOnboardingTooltip'
} as const
