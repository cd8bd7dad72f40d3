export const list = {
  'common.rent': 'เช่า',
  'lead.reasonForContact.buy': 'ซื้อ',
  'lead.reasonForContact.sell': 'ขาย',
  'lead.reasonForContact.let': 'ปล่อยเช่า',
  'lead.reasonForContact.other': 'อื่นๆ',

  'leads.tab': 'ลูกค้า',
  'leads.new_lead': 'ลูกค้าใหม่',
  'leads.show_new': 'ดูลูกค้าใหม่',
  'leads.more_failed': 'โหลดรายชื่อลูกค้าก่อนหน้านี้ไม่สำเร็จ',
  'leads.unread': 'ยังไม่ได้อ่าน',
  'leads.contacted': 'ติดต่อแล้ว',
  'leads.unnamed': 'ลูกค้าไม่ระบุชื่อ',
  'leads.contact_name': 'ติดต่อ {name}',
  'leads.header.unread_singular': 'ยังไม่ได้อ่าน {count} ราย',
  'leads.header.unread_plural': 'ยังไม่ได้อ่าน {count} ราย',
  'leads.header.help': 'วิธีดูแลลูกค้า',
  'leads.education.title': 'ดูว่าใครสนใจจริง',
  'leads.education.body': 'ลูกค้าที่สนใจมากดูประกาศหลายรายการในช่วงนี้ ตอบกลับพวกเขาก่อน',
  'lead.menu': 'ตัวเลือกลูกค้า',
  'lead.menu.labels': 'จัดการป้ายกำกับ',

  'lead.search.bar.placeholder': 'ค้นหาจากประกาศหรือชื่อลูกค้า',
  'lead.search.result_singular': 'พบลูกค้า {count} ราย',
  'lead.search.result_plural': 'พบลูกค้า {count} ราย',

  'common.empty_state.no_exact_matches': 'ไม่พบรายการที่ตรงกัน',
  'lead.no_result_filters_match': 'ไม่มีลูกค้าที่ตรงกับตัวกรองทั้งหมด ลองลดตัวกรองเพื่อดูเพิ่มเติม',
  'lead.empty_result_title': 'ยังไม่มีลูกค้า',
  'lead.no_result_for_search': 'ยังไม่มีใครสอบถามเรื่องนี้',
  'lead.empty_result_desc': 'เมื่อมีผู้สอบถามเกี่ยวกับประกาศของคุณ คุณจะเห็นได้ที่นี่',
  'lead.empty_action': 'ไปที่ประกาศของฉัน',

  'leads.lead': 'ลูกค้า',
  'leads.quick_contact': 'ติดต่อลูกค้า',
  'leads.floating_bar.whatsapp': 'WhatsApp',
  'leads.floating_bar.email': 'อีเมล'
}
