import type { card as english } from '../en/card'

export const card: Record<keyof typeof english, string> = {
  'common.now': 'เมื่อสักครู่',
  second_ago: '{time} วินาทีที่แล้ว',
  seconds_ago: '{time} วินาทีที่แล้ว',
  minute_ago: '{time} นาทีที่แล้ว',
  minutes_ago: '{time} นาทีที่แล้ว',
  hour_ago: '{time} ชั่วโมงที่แล้ว',
  hours_ago: '{time} ชั่วโมงที่แล้ว',
  day_ago: '{time} วันที่แล้ว',
  days_ago: '{time} วันที่แล้ว',
  month_ago: '{time} เดือนที่แล้ว',
  months_ago: '{time} เดือนที่แล้ว',
  year_ago: '{time} ปีที่แล้ว',
  years_ago: '{time} ปีที่แล้ว',

  'listings.studio': 'สตูดิโอ',
  'listings.room': 'ห้อง',
  'listings.bedrooms': 'ห้องนอน',
  'listings.bathrooms': 'ห้องน้ำ',
  'listings.more_actions': 'ตัวเลือกอื่น',
  'listings.details': 'รายละเอียด',
  'listings.performance': 'ผลของประกาศ',
  'lpi.tooltip.desc': 'ดูผลของประกาศ และสิ่งที่ช่วยให้ดีขึ้น',
  'listings.unread_lead_singular': 'ผู้สนใจใหม่',
  'listings.unread_lead_plural': 'ผู้สนใจใหม่',
  'listings.view_leads': 'ดูผู้สนใจ',
  'listings.issues_to_fix_singular': '{value} จุดที่ต้องแก้ไข',
  'listings.issues_to_fix_plural': '{value} จุดที่ต้องแก้ไข',

  'promote_listing.promote': 'โปรโมต',
  'promote_listing.state.none': 'ยังไม่โปรโมต',
  'promote_listing.state.active': 'กำลังโปรโมต',
  'promote_listing.state.expiring': 'ใกล้สิ้นสุด',
  'promote_listing.state.no_credits': 'เครดิตไม่พอ',
  'promote_listing.state.ended': 'สิ้นสุดแล้ว',

  'adproduct.zephra_active': 'รวมใน Zephra แล้ว',
  'adproduct.zephra-pro_active': 'รวมใน Zephra Pro แล้ว',

  'listings.quality_score': 'คะแนนคุณภาพ',
  'listings.id': 'รหัสประกาศ',
  'listings.created': 'สร้างเมื่อ',
  'listings.expiry_on': 'หมดอายุ',
  'listings.last_reposted': 'โพสต์ใหม่ล่าสุด',
  'listings.cross_listed_on': 'ลงประกาศที่',
  'listings.cross_listed_value': 'Sembrio'
}
