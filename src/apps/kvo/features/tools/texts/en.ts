export const en = {
  'tools.title': 'Tools',
  'tools.market_data': 'Market data',
  'tools.none.title': 'No tools yet',
  'tools.none.description': 'Your account’s tools will appear here.',
  'tools.lexmire.title': 'Lexmire',
  'tools.lexmire.description': 'Open your market data modules, and see what else there is.',
  'tools.quarlo.title': 'Quarlo',
  'tools.quarlo.description': 'See what homes nearby have sold for.',
  'tools.listing_performance.title': 'Listing performance',
  'tools.listing_performance.description': 'Compare how all your listings are doing.',
  'tools.market_watch.title': 'Market watch',
  'tools.market_watch.description': 'Hear about new listings where you work.',
  'tab.tools.quarlo.onboarding_tooltip_title': 'New: what homes sold for',
  'tab.tools.quarlo.onboarding_tooltip_description': 'Quarlo shows prices, trends and sales for every project.',
  'tab.tools.quarlo.onboarding_tooltip_button': 'Explore'
} as const
