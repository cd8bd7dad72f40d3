import type { Translated } from '../../../../../base/texts/Texts'
import type { lead as english } from '../en/lead'

export const lead: Translated<typeof english> = {
  'lead.details.quality.HOT': 'สนใจมาก',
  'lead.details.quality.WARM': 'ค่อนข้างสนใจ',
  'lead.details.quality.COLD': 'ยังไม่ค่อยสนใจ',
  'lead.details.quality.NEW': 'รายใหม่',
  'lead.details.quality.OLD': 'เงียบไปพักหนึ่ง',

  'lead.details.enquirer': 'ผู้ติดต่อ',
  'lead.details.name': 'ชื่อ',
  'lead.details.phone': 'โทรศัพท์',
  'lead.details.email': 'อีเมล',
  'lead.details.whatsapp_name': 'ชื่อใน WhatsApp',
  'lead.details.no_contact': 'ผู้ติดต่อไม่ได้ให้ช่องทางติดต่อกลับไว้',
  'lead.details.last_interest': 'ติดต่อครั้งล่าสุด',
  'lead.details.history': 'ประวัติ',
  'lead.details.today.at': 'วันนี้ เวลา {time}',

  'lead.missing.title': 'ไม่พบผู้สนใจรายนี้',
  'lead.missing.desc': 'อาจเป็นของเอเจนต์คนอื่น หรือไม่มีอยู่แล้ว',
  'lead.missing.leads': 'ดูผู้สนใจของคุณ',

  'lead.enquirer.type.isAgent.description': 'ผู้ติดต่อรายนี้เป็นเอเจนต์เช่นกัน',
  'lead.details.enquirer.type.learn.why': 'เราทราบได้อย่างไร',
  'lead.details.cobroke.learn.more.title': 'เอเจนต์รายนี้อาจมีลูกค้ามาแนะนำ',
  'lead.details.isAgent.learn.more': 'เบอร์โทรหรืออีเมลนี้เป็นของบัญชีเอเจนต์ หากรับโคเอเจนต์ โทรคุยกันได้เลย',

  'lead.enquirer.interest.in': 'สนใจ',
  'lead.details.listing.SALE': 'ขาย',
  'lead.details.listing.RENT': 'ให้เช่า',
  'lead.details.listing.id': 'รหัส {listingId}',
  'lead.details.listing.view': 'ดูประกาศ',
  'lead.details.listing.leads': 'ผู้สนใจของประกาศนี้',

  'lead.details.preferences': 'สิ่งที่กำลังมองหา',
  'lead.details.insights.empty.title': 'ยังไม่มีข้อมูล',
  'lead.details.insights.empty.desc': 'เมื่อผู้ติดต่อรายนี้ดูประกาศมากขึ้น คุณจะเห็นสิ่งที่สนใจได้ที่นี่',

  'lead.lead_feedback': 'ข้อมูลนี้เป็นประโยชน์กับคุณหรือไม่',
  'lead.lead_feedback.title': 'แสดงความคิดเห็น',
  'lead.details.disclaimer': 'เกี่ยวกับข้อมูลนี้',
  'lead.details.disclaimer.desc': 'ข้อมูลมาจากสิ่งที่ผู้ติดต่อแจ้งและประกาศที่เปิดดู ซึ่งอาจไม่ครบถ้วน กรุณาใช้เพื่อตอบการติดต่อนี้เท่านั้น',

  'leads.convert_more_leads': 'ปิดการขายได้มากขึ้น',
  'leads.upgrade_description': 'อัปเกรดแพ็กเกจเพื่อใช้ {features}',
  'leads.contact_to_upgrade': 'สอบถามการอัปเกรด'
}
