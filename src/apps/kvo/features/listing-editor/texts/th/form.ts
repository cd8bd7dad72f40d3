export const form = {
  floor_per_size: '{value} {currency} ต่อ {unit}',
  'edit_listings.view_more': 'ดูเพิ่มเติม',
  'edit_listings.view_less': 'แสดงน้อยลง',
  'edit_listings.clear_date': 'ลบวันที่',
  'edit_listings.baht': 'บาท',
  'edit_listings.unit.sqft': 'ตร.ฟุต',
  'edit_listings.unit.sqm': 'ตร.ม.',
  'edit_listings.unit.m': 'ม.',
  'edit_listings.unit.ft': 'ฟุต',
  'lcv3.version_toggle_popover.message': 'ครั้งต่อไปคุณใช้หน้าสร้างประกาศแบบใหม่ได้',
  'lcv3.version_toggle_popover.cta': 'เข้าใจแล้ว',
  'lcv3.version_toggle.done': 'ประกาศถัดไปจะเปิดในหน้าสร้างประกาศแบบใหม่ ส่วนประกาศนี้ทำต่อที่นี่ได้จนเสร็จ'
}
