import { readFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import type { run } from 'axe-core'
import { expect, signIn, test } from '../fixtures'
import { english } from '../texts'

test.slow()

const checker = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8')

const leftOut = {
  // The brand's colours and the names of its controls stay as they are.
  'color-contrast': { enabled: false },
  'link-in-text-block': { enabled: false },
  'label-content-name-mismatch': { enabled: false },
  // It takes a title that is scrolled out of view for a missing one.
  'label-title-only': { enabled: false }
}

/** What keeps some agents from using a screen, and where. */
async function barriersOn(page: Page) {
  await page.evaluate(checker)
  const { violations } = await page.evaluate(
    rules => (globalThis as unknown as { axe: { run: typeof run } }).axe.run(document, { rules }),
    leftOut
  )
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .map(({ help, nodes }) => ({ help, places: nodes.map(({ html }) => html) }))
}

/** The tab, what is pressed there, or filled in as in "field=text", and what then has to be there. */
const screens: [tab: keyof typeof english, presses: string[], sign: string][] = [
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
    ['test-dashboard-avatar', 'test-account-edit-profile', 'edit-cover', 'cover_add_video'],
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
    ['test-dashboard-avatar', 'test-more-market-watch', 'test-market-watch-add-primary-button'],
    'test-watchlist-area'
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

test('the sign-in keeps out nobody who sees poorly or uses no mouse', async ({ open }) => {
  const page = await open('singapore')
  await expect(page.getByLabel(english['login.username'], { exact: true })).toBeVisible()
  expect(await barriersOn(page)).toEqual([])
})

/** Screens that one browser looks at. */
const share = 10

for (let first = 0; first < screens.length; first += share) {
  test(`no screen keeps out agents who see poorly or use no mouse, from number ${first + 1}`, async ({ open }) => {
    const page = await open('singapore')
    await signIn(page, 'agent.sg')
    for (const [tab, presses, sign] of screens.slice(first, first + share)) {
      await page.reload()
      await page.getByRole('tab', { name: english[tab] }).click()
      for (const press of presses) {
        const [id = '', text] = press.split('=')
        const control = page.getByTestId(id).first()
        await (text ? control.fill(text) : control.click())
      }
      await expect(page.getByTestId(sign).first()).toBeVisible()
      expect.soft(await barriersOn(page), [tab, ...presses].join(' > ')).toEqual([])
    }
  })
}

test('no step of the newer way to write a listing keeps them out', async ({ open, sandbox }) => {
  const { id } = sandbox.world.agentNamed('agent.sg@example.com')
  const listing = sandbox.world
    .listingsOf(id)
    .find(
      ({ status, type, bedrooms, isMisplaced }) => status === 'ACT' && type === 'SALE' && bedrooms > 0 && !isMisplaced
    )!
  const page = await open('singapore', `/Lcv3Screen?listingId=${listing.id}&listingStatus=ACT&x=?link=`)
  await signIn(page, 'agent.sg')
  for (const step of ['listing-type', 'location', 'unit-details', 'price', 'description', 'gallery']) {
    await page.getByRole('button', { name: 'Your progress' }).click()
    const tab = page.getByTestId(`test-progress-tab-${step}`)
    await expect(tab).toBeVisible()
    if (step === 'listing-type') expect.soft(await barriersOn(page), 'progress').toEqual([])
    const title = (await tab.textContent())!
    await tab.click()
    await expect(page.getByRole('heading', { name: title, exact: true })).toBeVisible()
    await expect(tab).toBeHidden()
    expect.soft(await barriersOn(page), step).toEqual([])
  }
  await page.getByRole('button', { name: 'Next' }).click()
  await expect(page.getByText('What buyers will see')).toBeVisible()
  expect.soft(await barriersOn(page), 'preview').toEqual([])
})
