export const en = {
  'lpi.tooltip.desc.0': 'These are the days that the figures are for. Press here to see others.',
  'lpi.tooltip.desc.1': 'Press a figure to see how it has changed from day to day.',
  'lpi.tooltip.desc.2': 'See on which days your ad products ran, and when the price has changed.',
  'lpi.tooltip.desc.3': 'See how your price compares with those of similar listings nearby.',
  'price_insights.got_it': 'Got it'
}
