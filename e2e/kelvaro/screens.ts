import type { english } from '../texts'

/** Tab, test IDs to press or, as in "field=text", to fill in, and the test ID that must then be visible. */
export const screens: [tab: keyof typeof english, presses: string[], sign: string][] = [
  ['home.title', [], 'test-home-lead-0'],
  ['home.title', ['test-dashboard-avatar'], 'test-account-name'],
  ['home.title', ['test-dashboard-avatar', 'test-account-edit-profile'], 'about-attributes'],
  ['home.title', ['test-dashboard-avatar', 'test-account-edit-profile', 'edit-areas-200'], 'checkbox-A'],
  ['home.title', ['test-dashboard-avatar', 'test-account-edit-profile', 'edit-job-title'], 'job-title-input'],
  [
    'home.title',
    ['test-dashboard-avatar', 'test-account-edit-profile', 'highlighted-listings-edit-button'],
    'listings-to-choose'
  ],
  ['home.title', ['test-dashboard-avatar', 'test-account-edit-profile', 'edit-cover'], 'cover-menu-title'],
  [
    'home.title',
    ['test-dashboard-avatar', 'test-account-edit-profile', 'edit-cover', 'cover_edit_slideshow'],
    'slide-1'
  ],
  [
    'home.title',
    ['test-dashboard-avatar', 'test-account-edit-profile', 'edit-cover', 'cover_slideshow_to_video'],
    'video-link-input'
  ],
  [
    'home.title',
    ['test-dashboard-avatar', 'test-account-edit-profile', 'profile-carousel-container'],
    'cover-media-close-button'
  ],
  [
    'home.title',
    [
      'test-dashboard-avatar',
      'test-account-edit-profile',
      'event-add-button',
      'event-format-field',
      'event-format-open_house'
    ],
    'event-thumbnail'
  ],
  ['home.title', ['test-dashboard-avatar', 'test-account-edit-profile', 'post-card-4'], 'pdf-viewer'],
  [
    'home.title',
    ['test-dashboard-avatar', 'test-account-edit-profile', 'posts-add-button', 'post-type-modal-item-LINK'],
    'post-link-input'
  ],
  ['home.title', ['test-dashboard-avatar', 'test-account-edit-profile', 'profile-photo'], 'photo-option-crop'],
  [
    'home.title',
    ['test-dashboard-avatar', 'test-account-edit-profile', 'profile-photo', 'photo-option-crop'],
    'crop-picture'
  ],
  [
    'home.title',
    ['test-dashboard-avatar', 'test-account-edit-profile', 'profile-photo', 'photo-option-frame'],
    'edit-profile-frame-option-teal'
  ],
  ['home.title', ['test-rating-entry-view'], 'test-agent-rating-review-name'],
  [
    'home.title',
    ['test-rating-entry-view', 'test-agent-rating-review-name', 'test-arr-reply-detail-cta'],
    'test-agent-rating-review-reply-input'
  ],
  ['home.title', ['notification-icon'], 'notification-onboarding'],
  ['home.title', ['test-listing-filter'], 'test-listing-filter-option-2'],
  ['home.title', ['test-listing-performance'], 'performance-search-entry'],
  ['home.title', ['test-home-create-listing'], 'test-footer-primary-button'],
  ['listings.tab', ['test-listing-card-expand'], 'test-listing-card-promote-block'],
  ['listings.tab', ['test-listing-card-more'], 'test-option-deactivate'],
  ['listings.tab', ['test-more-filter'], 'test-listing-filters-apply'],
  ['listings.tab', ['test-listing-card-expand', 'test-listing-card-ad-product-boost-v2'], 'test-ad-product-book'],
  ['listings.tab', ['test-vl-badge-button'], 'test-vl-next-button'],
  ['listings.tab', ['test-vl-badge-button', 'test-vl-next-button'], 'test-vl-upload-block'],
  ['leads.tab', [], 'test-lead-card-0'],
  ['leads.tab', ['test-lead-card-0'], 'test-lead-details-name'],
  ['leads.tab', ['test-lead-screen-search'], 'test-lead-search-input'],
  ['leads.tab', ['test-filter-button'], 'test-filter-apply-button'],
  ['leads.tab', ['test-leads-options', 'test-leads-option-labels'], 'test-manage-labels-create'],
  ['leads.tab', ['test-leads-options', 'test-leads-option-download'], 'test-period-input-layout'],
  ['tools.title', [], 'test-tools-listing_performance'],
  ['tools.title', ['test-tools-lexmire'], 'test-main-layout'],
  ['tools.title', ['test-tools-scoutvale'], 'test-scoutvale-get-started'],
  ['tools.title', ['test-tools-scoutvale', 'test-scoutvale-get-started'], 'test-scoutvale-show'],
  ['tools.title', ['test-tools-scoutvale', 'test-location'], 'test-scoutvale-search-input'],
  ['tools.title', ['test-tools-scoutvale', 'test-scoutvale-show'], 'test-scoutvale-results'],
  ['tools.title', ['test-tools-unit-insights'], 'test-unit-insights-search'],
  [
    'tools.title',
    ['test-tools-unit-insights', 'test-unit-insights-search-input=valley m', 'test-unit-insights-suggestion'],
    'test-unit-floor'
  ],
  [
    'tools.title',
    [
      'test-tools-unit-insights',
      'test-unit-insights-search-input=valley m',
      'test-unit-insights-suggestion',
      'test-unit-floor'
    ],
    'test-unit-option'
  ],
  [
    'tools.title',
    [
      'test-tools-unit-insights',
      'test-unit-insights-search-input=valley m',
      'test-unit-insights-suggestion',
      'test-unit-floor',
      'test-unit-option',
      'test-unit-stack',
      'test-unit-option',
      'test-view-unit-insights'
    ],
    'test-similar-units-view-all-button'
  ],
  [
    'tools.title',
    ['test-tools-project-insights', 'test-unit-insights-search-input=valley m', 'test-unit-insights-suggestion'],
    'test-more-transactions'
  ],
  [
    'tools.title',
    ['test-tools-unit-insights', 'test-unit-insights-search-input=valley m', 'test-unit-insights-missing-address'],
    'test-missing-address'
  ],
  [
    'tools.title',
    [
      'test-tools-project-insights',
      'test-unit-insights-search-input=valley m',
      'test-unit-insights-suggestion',
      'test-view-full-chart'
    ],
    'test-past-transactions-plot'
  ],
  [
    'tools.title',
    [
      'test-tools-project-insights',
      'test-unit-insights-search-input=valley m',
      'test-unit-insights-suggestion',
      'test-similar-units-view-all-button'
    ],
    'test-similar-transaction'
  ],
  ['home.title', ['test-dashboard-avatar', 'test-more-buy-ad-credits'], 'test-ad-credit-pack'],
  [
    'home.title',
    ['test-dashboard-avatar', 'test-more-market-watch', 'test-watchlist-0'],
    'test-watchlist-notifications-list'
  ],
  [
    'home.title',
    [
      'test-dashboard-avatar',
      'test-more-market-watch',
      'test-watchlist-0',
      'test-watchlist-notifications-select',
      'test-notification-24100151-new',
      'test-floating-bar-CTA-Co-broke'
    ],
    'test-cobroke-send'
  ],
  [
    'home.title',
    [
      'test-dashboard-avatar',
      'test-more-market-watch',
      'test-market-watch-add-primary-button',
      'watchlist-districts',
      'test-watchlist-place',
      'test-watchlist-places-primary-button',
      'test-create-watchlist-primary-button',
      'test-create-watchlist-primary-button'
    ],
    'test-watchlist-name'
  ],
  [
    'home.title',
    ['test-dashboard-avatar', 'test-more-market-watch', 'test-market-watch-add-primary-button', 'watchlist-stations'],
    'test-watchlist-station'
  ],
  ['home.title', ['test-dashboard-avatar', 'test-more-newsletters'], 'test-email-newsletter-switch'],
  ['home.title', ['test-dashboard-avatar', 'test-more-help'], 'test-help-support-email'],
  [
    'home.title',
    ['test-dashboard-avatar', 'test-more-account-settings', 'test-account-settings-profile'],
    'test-profile-street'
  ],
  ['featured_agent.title', [], 'test-featured-agent-learn-more']
]
