export const graph = {
  'unifiedLPI.graph.impressions': 'Impressions',
  'unifiedLPI.graph.views': 'Views',
  'unifiedLPI.graph.leads': 'Leads',
  'unifiedLPI.graph.no_data': 'Nothing to show for this period yet',
  'unifiedLPI.graph.learn_more': 'What do these figures mean?',
  'unifiedLPI.graph.price': 'Price changed',
  'unifiedLPI.graph.mark.zephra': 'Zephra',
  'unifiedLPI.graph.mark.zephraPro': 'Zephra Pro',
  'unifiedLPI.graph.mark.featured': 'Spotlight',
  'unifiedLPI.graph.mark.repost': 'Repost',
  'unifiedLPI.graph.mark.promoted': 'Promoted',
  'unifiedLPI.graph.mark.boost': 'Boost',
  'unifiedLPI.graph.mark.plumora': 'Plumora',
  'unifiedLPI.graph.mark.priceChanged': 'Price changed',
  'unifiedLPI.graph.mark.zephraBoostRepost': 'Zephra, Boost or repost'
}
