export const graph = {
  'unifiedLPI.graph.impressions': 'การแสดงผล',
  'unifiedLPI.graph.views': 'การเข้าชม',
  'unifiedLPI.graph.leads': 'ผู้สนใจ',
  'unifiedLPI.graph.no_data': 'ยังไม่มีข้อมูลในช่วงเวลานี้',
  'unifiedLPI.graph.learn_more': 'ตัวเลขเหล่านี้หมายถึงอะไร',
  'unifiedLPI.graph.price': 'เปลี่ยนราคา',
  'unifiedLPI.graph.mark.zephra': 'Zephra',
  'unifiedLPI.graph.mark.zephraPro': 'Zephra Pro',
  'unifiedLPI.graph.mark.featured': 'สปอตไลต์',
  'unifiedLPI.graph.mark.repost': 'โพสต์ใหม่',
  'unifiedLPI.graph.mark.promoted': 'โปรโมต',
  'unifiedLPI.graph.mark.boost': 'บูสต์',
  'unifiedLPI.graph.mark.plumora': 'Plumora',
  'unifiedLPI.graph.mark.priceChanged': 'เปลี่ยนราคา',
  'unifiedLPI.graph.mark.zephraBoostRepost': 'Zephra, บูสต์ หรือโพสต์ใหม่'
}
