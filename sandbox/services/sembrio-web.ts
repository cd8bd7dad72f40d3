import { marketplacePage } from '../marketplacePage'
import { openService } from '../service'
import { page } from './web-pages'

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
  '/pro/v3/listings': 'My listings',
  '/pro/listings': 'My listings',
  '/player/preview': '360° picture',
  '/surveys/leads': 'Tell us about your leads',
  '/wp-admin/admin-ajax.php': 'Quarlo'
}

for (const [path, title] of Object.entries(titles)) {
  for (const each of [path, `${path}/*`]) sembrioWeb.get(each, c => c.html(page(title)))
}

sembrioWeb.get('/:page{.+/\\d+}', marketplacePage)
