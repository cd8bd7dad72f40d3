export const listTexts = {
  listings: 'Listings',
  listings_empty: 'No listings here',
  status_draft: 'Drafts',
  status_expired: 'Expired',
  status_offline: 'Offline',
  status_online: 'Online'
}
