export const graph = {
  'unifiedLPI.graph.impressions': 'จำนวนการแสดงผล',
  'unifiedLPI.graph.views': 'จำนวนการเข้าชม',
  'unifiedLPI.graph.leads': 'ผู้สนใจ'
}
