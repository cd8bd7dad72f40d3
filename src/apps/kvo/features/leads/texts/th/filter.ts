export const filter = {
  'lead.quick.filter': 'ตัวกรอง',
  'lead.quick.filters_singular': 'ตัวกรอง {count} รายการ',
  'lead.quick.filters_plural': 'ตัวกรอง {count} รายการ',

  'lead.filter.title': 'กรองผู้สนใจ',
  'common.clear': 'ล้าง',

  'lead.filter.status': 'สถานะ',
  'lead.filter.status.all': 'ผู้สนใจทั้งหมด',
  'lead.filter.status.unread': 'ยังไม่ได้อ่าน',
  'lead.filter.quality': 'ระดับความสนใจ',
  'lead.filter.quality.hot': 'สนใจมาก',
  'lead.filter.quality.warm': 'ค่อนข้างสนใจ',
  'lead.filter.quality.others': 'อื่นๆ',
  'lead.filter.role': 'ผู้ติดต่อ',
  'lead.filter.role.agent': 'เอเจนต์',
  'lead.filter.role.other': 'ไม่ใช่เอเจนต์',
  'lead.filter.type': 'ประเภทการสอบถาม',
  'lead.filter.type.active': 'ประกาศที่เผยแพร่อยู่',
  'lead.filter.type.inactive': 'ประกาศที่สิ้นสุดแล้ว',
  'lead.filter.intent.seller': 'ผู้ขาย',
  'lead.filter.intent.other': 'เรื่องอื่นๆ ถึงคุณ',
  'lead.filter.via': 'ช่องทางติดต่อ',
  'lead.filter.platform': 'โคเอเจนต์',
  'lead.filter.platform.cobroke': 'เอเจนต์ที่มีลูกค้า'
}
