import { marketplacePage } from '../marketplacePage'
import { createPublicService } from '../service'
import { escapeQuotes, page, postMessageScript } from './web-pages'

export const sembrioWeb = createPublicService()

/** Titles of the web pages that the app shows or opens, by path prefix. */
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
  '/pro/listings': 'My listings',
  '/player/preview': '360° picture',
  '/surveys/leads': 'Tell us about your leads',
  '/wp-admin/admin-ajax.php': 'Quarlo'
}

/** The screens that this site can ask the app to open. */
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

/**
 * Simulates the web page for managing listings. Its buttons open the app's screens for a sample listing, and it shows
 * the filters that the app sends to it.
 */
sembrioWeb.get('/pro/v3/listings', c => {
  const { world } = c.var
  const agent = world.agentNamed('agent.sembrio@example.com')
  const listing = world.listingsOf(agent.id).find(({ status }) => status === 'ACT')!
  const about = { id: listing.id, url: `${new URL(c.req.url).origin}/sembrio-web/listing/${listing.id}` }
  const buttons = redirections.map(key => {
    const payload = { page: key, listingTitle: listing.title.en, ...about }
    const message = JSON.stringify({ action: 'handleRedirection', payload })
    return `<p><button data-message="${escapeQuotes(message)}">${key}</button></p>`
  })
  return c.html(
    page(
      'My listings',
      `<p id="filters">ACT</p>${buttons.join('')}
      <script>
        function follow(message) {
          if (!message || message.action !== 'updateListingsFilters') return
          var filters = message.metadata
          document.getElementById('filters').textContent =
            [filters.listingStatus, filters.freeText].filter(Boolean).join(' ')
        }
        document.addEventListener('handleWebviewMessage', function (event) { follow(event.detail) })
        window.addEventListener('message', function (event) { follow(event.data) })
        ${postMessageScript}
      </script>`
    )
  )
})

const messageOf = (action: string, payload?: object) => JSON.stringify({ action, payload })

/**
 * Simulates the web page of the newest listing editor. It has three steps, and a button for each message that the page
 * can send to the app. Going back on the first step closes the editor.
 */
sembrioWeb.on('GET', ['/pro/v2/add-listing', '/pro/v2/add-listing/:id'], c => {
  const { world } = c.var
  const agent = world.agentNamed('agent.sembrio@example.com')
  const id = c.req.param('id') ?? world.listingsOf(agent.id).find(({ status }) => status === 'ACT')!.id
  const url = `${new URL(c.req.url).origin}/sembrio-web/customer-solutions/agent/resources/user-guide/credit-conversion/`
  const messages = {
    'Leave the editor': messageOf('handleExit'),
    'Leave after posting': messageOf('handleExit', { status: 'ACT', listingId: String(id) }),
    'Go to the drafts': messageOf('handleRedirection', { status: 'DRAFT', page: 'lm', listingId: String(id) }),
    'Go to the older editor': messageOf('handleRedirection', { page: 'lcv2' }),
    'About the credits': messageOf('handleRedirection', { page: 'creditConversionSummaryKVO', url }),
    'Go nowhere': messageOf('handleRedirection', { page: 'elsewhere' }),
    'Go back': messageOf('goBack'),
    'Say nothing': 'nothing'
  }
  const buttons = Object.entries(messages).map(
    ([name, message]) => `<p><button data-message="${escapeQuotes(message)}">${name}</button></p>`
  )
  return c.html(
    page(
      c.req.param('id') ? `Edit listing ${c.req.param('id')}` : 'Create a listing',
      `<p>Step: <b id="step"></b></p><p><button id="next">Next step</button></p>${buttons.join('')}
      <script>
        var steps = ['location', 'unit-details', 'preview']
        var step = Math.max(0, steps.indexOf(location.hash.slice(2)))
        function show() { document.getElementById('step').textContent = steps[step] }
        function follow(message) {
          if (!message || message.action !== 'goToPreviousStep') return
          if (step === 0) return document.querySelector('[data-message]').click()
          step -= 1
          show()
        }
        document.getElementById('next').addEventListener('click', function () {
          step = Math.min(step + 1, steps.length - 1)
          show()
        })
        document.addEventListener('handleWebviewMessage', function (event) { follow(event.detail) })
        window.addEventListener('message', function (event) { follow(event.data) })
        show()
        ${postMessageScript}
      </script>`
    )
  )
})

for (const [path, title] of Object.entries(titles)) {
  for (const each of [path, `${path}/*`]) sembrioWeb.get(each, c => c.html(page(title)))
}

sembrioWeb.get('/:page{.+/\\d+}', marketplacePage)
