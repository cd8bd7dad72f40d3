import { marketplacePage } from '../marketplacePage'
import { openService } from '../service'
import { page, quoted, sending } from './web-pages'

export const sembrioWeb = openService()

/** The pages that the app shows or opens, by the beginning of their paths. */
const titles: Record<string, string> = {
  '/login': 'Sign in to Sembrio',
  '/users/auth': 'Signed in',
  '/users/user-profile': 'My profile',
  '/users/settings/notifications': 'Notification settings',
  '/privacy-policy': 'Privacy policy',
  '/terms-and-conditions': 'Terms and conditions',
  '/customer-solutions/agent/resources/user-guide': 'User guide',
  '/pro/listing/reporting': 'Listing report',
  '/pro/listing/overview': 'Listing overview',
  '/pro/listing-overview': 'Listing overview',
  '/pro/leads': 'Leads',
  '/pro/dashboard/announcements': 'Announcement',
  '/pro/market-analytics': 'Market analytics',
  '/pro/market-watch': 'Market watch',
  '/pro/v2/add-listing': 'Create a listing',
  '/pro/listings': 'My listings',
  '/player/preview': '360° picture',
  '/surveys/leads': 'Tell us about your leads',
  '/wp-admin/admin-ajax.php': 'Quarlo'
}

/** What the agent's listings ask the app to open. */
const redirections = [
  'createListing',
  'editListing',
  'addListingLegacySBO',
  'editListingLegacySBO',
  'listingOverviewLegacySBO',
  'subscriptionLegacySBO',
  'listingReportingLegacySBO',
  'leadManagementLegacySBO',
  'listingPreviewLegacySBO',
  'listingPerformanceInsights'
]

/** Its buttons open screens of the app, about one of the sample agent's listings. It shows what the app has sent. */
sembrioWeb.get('/pro/v3/listings', c => {
  const { world } = c.var
  const agent = world.agentNamed('agent.sembrio@example.com')
  const listing = world.listingsOf(agent.id).find(({ status }) => status === 'ACT')!
  const about = { id: listing.id, url: `${new URL(c.req.url).origin}/sembrio-web/listing/${listing.id}` }
  const buttons = redirections.map(key => {
    const payload = { page: key, listingTitle: listing.title.en, ...about }
    const message = JSON.stringify({ action: 'handleRedirection', payload })
    return `<p><button data-message="${quoted(message)}">${key}</button></p>`
  })
  return c.html(
    page(
      'My listings',
      `<p id="filters">ACT</p>${buttons.join('')}
      <script>
        function follow(message) {
          if (!message || message.action !== 'updateListingsFilter') return
          var filters = message.metadata
          document.getElementById('filters').textContent =
            [filters.listingStatus, filters.listingId].filter(Boolean).join(' ')
        }
        document.addEventListener('handleWebviewMessage', function (event) { follow(event.detail) })
        window.addEventListener('message', function (event) { follow(event.data) })
        ${sending}
      </script>`
    )
  )
})

for (const [path, title] of Object.entries(titles)) {
  for (const each of [path, `${path}/*`]) sembrioWeb.get(each, c => c.html(page(title)))
}

sembrioWeb.get('/:page{.+/\\d+}', marketplacePage)
