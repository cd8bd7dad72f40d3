export const search = {
  'lead.search.title': 'ค้นหาผู้สนใจ',
  'lead.search.tab.listing': 'ประกาศ',
  'lead.search.tab.enquirer': 'ผู้ติดต่อ',
  'lead.search.no_listing': 'หากต้องการหาชื่อคน ให้เลือก “ผู้ติดต่อ”',
  'lead.search.listing_status.active': 'เผยแพร่อยู่',
  'lead.search.listing_status.inactive': 'สิ้นสุดแล้ว',
  'lead.search.enhanced_property_search.title': 'ค้นหาผู้สนใจได้เร็วขึ้น',
  'lead.search.enhanced_property_search.desc': 'ค้นหาจากที่อยู่ ชื่อ หรือรหัสประกาศ หรือจากชื่อ เบอร์โทร หรืออีเมลของผู้ติดต่อ'
}
