export const search = {
  'lead.search.title': 'ค้นหาลูกค้า',
  'lead.search.tab.listing': 'ประกาศ',
  'lead.search.tab.enquirer': 'ลูกค้า',
  'lead.search.no_listing': 'กำลังหาชื่อคนอยู่หรือเปล่า เลือก “ลูกค้า” ด้านบน',
  'lead.search.listing_status.active': 'ใช้งานอยู่',
  'lead.search.listing_status.inactive': 'ปิดแล้ว',
  'lead.search.enhanced_property_search.title': 'ค้นหาลูกค้าได้เร็วขึ้น',
  'lead.search.enhanced_property_search.desc': 'ค้นหาจากที่อยู่ ชื่อ หรือรหัสประกาศ หรือจากชื่อ เบอร์โทร หรืออีเมลของลูกค้า'
}
