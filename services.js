// The addresses that a release needs, by market: those of services, and of pages in the help centre. Images and map tiles
// have their own settings.
const shared = [
  'ads-products',
  'agent-ai-products',
  'agent-insights',
  'agent-offerings',
  'agent-verifier',
  'agent-web',
  'ai-service',
  'analytics',
  'authentication',
  'autocomplete',
  'bff',
  'billing-selfserve',
  'content-validator',
  'datascience-ruvane',
  'experiment-agent',
  'feature-flags',
  'geocoding',
  'gravono',
  'help-centre',
  'lead-management',
  'listings',
  'locations',
  'marketplace-bff',
  'marketplace-web',
  'media',
  'media-moderator',
  'messaging',
  'project-details',
  'quarlo',
  'sembrio-web',
  'sf2',
  'wrapper-listings'
]
const kelvaro = [
  'agent-api',
  'agent-listings',
  'agent-partner',
  'agent-performance',
  'agent-service',
  'auto-repost',
  'billing-api',
  'billing-core',
  'commercial-web',
  'featured-agents',
  'help-centre/auto-boost',
  'help-centre/contact-account-manager',
  'help-centre/lead-management',
  'help-centre/lead-survey',
  'help-centre/spotlight',
  'listing-feedback',
  'market-watch',
  'moderation',
  'monetization',
  'outage',
  'prefix-search',
  'product-auto',
  'remote-configuration',
  'transactions',
  'variable-pricing'
]
const sembrio = [
  'help-centre/cross-listing-sembrio',
  'help-centre/posting-on-both-marketplaces',
  'panorama-player',
  'quarlo-web',
  'sembrio',
  'sembrio-accounts',
  'sembrio-assets',
  'sembrio-images',
  'sembrio-lead-survey'
]

const singapore = [
  'help-centre/find-owners-with-scoutvale',
  'help-centre/get-started-with-lexmire',
  'help-centre/prime-credits',
  'help-centre/promoted-listing',
  'help-centre/ratings-and-reviews',
  'lexmire'
]
const malaysia = [
  'help-centre/cross-listing-kelvaro',
  'help-centre/posting-on-both-marketplaces',
  'help-centre/prime-credits'
]

module.exports = {
  singapore: [...shared, ...kelvaro, ...singapore],
  malaysia: [...shared, ...kelvaro, ...malaysia],
  thailand: [...shared, ...kelvaro],
  sembrio: [...shared, ...sembrio]
}
