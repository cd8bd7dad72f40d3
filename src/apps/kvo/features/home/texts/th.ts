import type { Translated } from '../../../base/texts/Texts'
import type { en } from './en'

export const th: Translated<typeof en> = {
  'home.title': 'หน้าหลัก',
  'home.create_listing': 'สร้างประกาศ',
  'home.my_listings': 'ประกาศของฉัน',
  'home.until': 'ถึง {date}',
  'home.subscription_problem': 'ต้องตรวจสอบ',
  'home.messages_new': 'ใหม่',
  'home.messages_inbox': 'กล่องข้อความ',
  'home.messages_archived': 'เก็บถาวร',

  'announcement.view.more': 'อ่านเพิ่มเติม',
  'common.view': 'ดู',
  'outage.btn.contact.us': 'ติดต่อเรา',
  'widget.lead.view_all': 'ดูทั้งหมด',

  'insight.view.more': 'ดูเพิ่มเติม',
  'insight.table.type': 'ประเภท',
  'insight.table.demand': 'ความต้องการ',
  'insight.table.supply': 'จำนวนประกาศ',

  'my_listings_summary.filter.active_listings': 'เผยแพร่อยู่',
  'my_listings_summary.filter.suspended_listings': 'ถูกระงับ',
  'my_listings_summary.filter.past_listings': 'สิ้นสุดแล้ว',
  'my_listings_summary.filter.draft': 'ฉบับร่าง',
  'my_listings_summary.performance': 'ดูประสิทธิภาพประกาศ',
  'performance_report.seeAll': 'ดูทั้งหมด',

  'notification_center.onboarding_tooltip': 'ยินดีต้อนรับสู่ศูนย์การแจ้งเตือน! ดูข่าวสารและคำแนะนำสำคัญได้ที่นี่',
  'sell_with_me_onboarding_modal.title': 'มีเจ้าของบ้านฝากขายมากขึ้น',
  'sell_with_me_onboarding_modal.description': 'บอกเจ้าของบ้านบนโปรไฟล์สาธารณะว่าทำไมควรฝากขายกับคุณ',
  'sell_with_me_onboarding_modal.bullet_1': 'เขียนข้อความสั้นๆ ถึงเจ้าของบ้าน',
  'sell_with_me_onboarding_modal.bullet_2': 'เจ้าของบ้านที่เข้าชมโปรไฟล์ของคุณจะเห็นข้อความนี้ก่อน',
  'sell_with_me_onboarding_modal.bullet_3': 'และติดต่อคุณได้จากตรงนั้นทันที',
  'sell_with_me_onboarding_modal.cta': 'ไปที่โปรไฟล์ของฉัน'
}
