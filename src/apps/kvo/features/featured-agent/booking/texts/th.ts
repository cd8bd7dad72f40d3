import type { Translated } from '../../../../base/texts/Texts'
import type { en } from './en'

export const th: Translated<typeof en> = {
  'featured_agent.booking.confirm_booking_alert_description_singular':
    'สล็อต {faTypeLabel} {slotName} เริ่ม <b>{date}</b>\nราคา <b>{amount} ไพรม์เครดิต</b>',
  'featured_agent.booking.confirm_booking_alert_description_plural':
    'สล็อต {faTypeLabel} {slotName} เริ่ม <b>{date}</b>\nราคา <b>{amount} ไพรม์เครดิต</b>',
  'featured_agent.booking.confirm_reservation_alert_title': 'จองสล็อตนี้ล่วงหน้าหรือไม่',
  'featured_agent.booking.confirm_reservation_alert_description_singular':
    'สล็อต {faTypeLabel} {slotName} เปิด <b>{date}</b>\nการจองล่วงหน้าราคา <b>{amount} ไพรม์เครดิต</b>',
  'featured_agent.booking.confirm_reservation_alert_description_plural':
    'สล็อต {faTypeLabel} {slotName} เปิด <b>{date}</b>\nการจองล่วงหน้าราคา <b>{amount} ไพรม์เครดิต</b>',
  'featured_agent.booking.insight_active_agents_singular': 'เอเจนต์ที่ใช้งานอยู่',
  'featured_agent.booking.insight_active_agents_plural': 'เอเจนต์ที่ใช้งานอยู่',
  'featured_agent.booking.insight_active_listings_singular': 'ประกาศที่เผยแพร่อยู่',
  'featured_agent.booking.insight_active_listings_plural': 'ประกาศที่เผยแพร่อยู่',
  'featured_agent.booking.insight_total_searched': 'การค้นหา',
  'featured_agent.prime_credits_singular': '{amount} ไพรม์เครดิต',
  'featured_agent.prime_credits_plural': '{amount} ไพรม์เครดิต',

  'featured_agent.booking.first_day': 'วันแรก',
  'featured_agent.booking.last_day': 'วันสุดท้าย',
  'featured_agent.booking.price': 'ราคา',
  'featured_agent.booking.price_unknown': 'ยังไม่ทราบ',
  'featured_agent.booking.no_durations': 'ขณะนี้บัญชีของคุณยังจองสล็อตไม่ได้ กรุณาสอบถามผู้ดูแลบัญชีของคุณ',
  'featured_agent.booking.balance': 'ไพรม์เครดิตของคุณ: {amount}',
  'featured_agent.booking.book': 'จอง',
  'featured_agent.booking.reserve': 'จองล่วงหน้า',
  'featured_agent.booking.manage': 'จัดการสล็อตของคุณ',
  'featured_agent.booking.not_enough': 'ไพรม์เครดิตไม่พอสำหรับสล็อตนี้ ติดต่อขอเพิ่มได้ที่นี่',
  'featured_agent.booking.booked_title': 'คุณเป็นเอเจนต์แนะนำแล้ว',
  'featured_agent.booking.booked_description': 'จองสล็อต {slotName} ของคุณแล้ว',
  'featured_agent.booking.reserved_title': 'จองไว้ให้คุณแล้ว',
  'featured_agent.booking.reserved_description': 'สล็อต {slotName} ของคุณจะเริ่มทันทีที่เปิด',
  'featured_agent.booking.priority_hint': 'ขั้นต่อไป เลือกประกาศของคุณที่จะแสดงก่อน',
  'featured_agent.booking.choose_listings': 'เลือกประกาศ',

  'featured_agent.booking.account_manager_header_title': 'ผู้ดูแลบัญชี',
  'featured_agent.booking.contact_account_manager_description': 'สอบถามเรื่องไพรม์เครดิตได้ที่ผู้ดูแลบัญชีของคุณ',
  'featured_agent.booking.no_account_manager_description': 'สอบถามเรื่องไพรม์เครดิตได้ที่ทีมงานของเรา',
  'featured_agent.booking.whatsapp_title': 'WhatsApp {number}',
  'featured_agent.booking.call_title': 'โทร {number}',

  'featured_agent.manage.summary': 'การจอง',
  'featured_agent.manage.insights': 'ข้อมูล',
  'featured_agent.manage.priority': 'ประกาศ',
  'featured_agent.manage.extension': 'ต่ออายุ',
  'featured_agent.summary.period': '{days} วัน ตั้งแต่ {date}',
  'featured_agent.summary.running': 'กำลังใช้งาน',
  'featured_agent.summary.upcoming': 'กำลังจะเริ่ม',
  'featured_agent.summary.over': 'สิ้นสุดแล้ว',
  'featured_agent.summary.credits': 'ไพรม์เครดิต',
  'featured_agent.summary.impressions': 'การแสดงผล',
  'featured_agent.summary.clicks': 'จำนวนคลิก',

  'featured_agent.listing_priority.title_sale': 'ให้ประกาศขายใดแสดงก่อน',
  'featured_agent.listing_priority.title_rent': 'ให้ประกาศให้เช่าใดแสดงก่อน',
  'featured_agent.listing_priority.success_changed': 'ประกาศนี้จะแสดงก่อน',
  'featured_agent.listing_priority.load_failed': 'โหลดประกาศของคุณไม่สำเร็จ',
  'featured_agent.listing_priority.no_results_title': 'ไม่มีประกาศ',
  'featured_agent.listing_priority.no_sale_results_description': 'คุณไม่มีประกาศขายที่เหมาะกับสล็อตนี้',
  'featured_agent.listing_priority.no_rent_results_description': 'คุณไม่มีประกาศให้เช่าที่เหมาะกับสล็อตนี้',

  'featured_agent.extension.confirm_extension': 'ต่ออายุสล็อตนี้หรือไม่',
  'featured_agent.extension.confirm_extension_dialog_description_1': 'คุณจะได้ใช้สล็อต {faTypeLabel} <b>{slotName}</b> ต่อ',
  'featured_agent.extension.confirm_extension_dialog_description_2_singular':
    'การต่ออายุเริ่ม <b>{date}</b>\nราคา <b>{amount} ไพรม์เครดิต</b>',
  'featured_agent.extension.confirm_extension_dialog_description_2_plural':
    'การต่ออายุเริ่ม <b>{date}</b>\nราคา <b>{amount} ไพรม์เครดิต</b>',
  'featured_agent.extension.extend': 'ต่ออายุ',
  'featured_agent.extension.extended': 'ต่ออายุสล็อตแล้ว',
  'featured_agent.extension.extended_title': 'ต่ออายุแล้ว',
  'featured_agent.extension.extended_description': 'สล็อตนี้เป็นของคุณจนถึงวันที่ {date}',
  'featured_agent.extension.unavailable_title': 'ยังไม่ถึงเวลา',
  'featured_agent.extension.unavailable_description': 'ต่ออายุสล็อตได้หนึ่งครั้งในช่วงวันท้ายๆ ของการจอง เราแจ้งคุณได้เมื่อถึงเวลา',
  'featured_agent.extension.enable_title': 'แจ้งเตือนฉัน',
  'featured_agent.extension.enable_descriprion': 'เราจะแจ้งเมื่อจองหรือต่ออายุสล็อตนี้ได้',

  'featured_agent.get_notified.header': 'สล็อตนี้เต็มแล้ว',
  'featured_agent.get_notified.title': 'ที่เต็มแล้ว',
  'featured_agent.get_notified.description': 'ขณะนี้มีเอเจนต์อื่นอยู่ในสล็อตนี้',
  'featured_agent.get_notified.notification_description': 'เราจะแจ้งทันทีที่มีที่ว่าง'
}
