export const graph = {
  'unifiedLPI.graph.impressions': 'Impressions',
  'unifiedLPI.graph.views': 'Views',
  'unifiedLPI.graph.leads': 'Leads'
}
