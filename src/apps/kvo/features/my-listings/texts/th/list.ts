import type { list as english } from '../en/list'

export const list: Record<keyof typeof english, string> = {
  'listings.tab': 'ประกาศ',
  'tab.listings.onboarding_tooltip': 'ประกาศของคุณมีหน้าใหม่แล้ว ลองเข้าไปดูกัน',
  'listings.no_listings_title': 'ไม่มีประกาศในสถานะ “{status}”',
  'listings.no_listings_description': 'สร้างประกาศใหม่ หรือดูสถานะอื่นได้ที่นี่',
  'listings.no_listings_elsewhere': 'ดูสถานะอื่นได้ที่นี่',
  'listing.no_filtered_listings_title': 'ไม่พบประกาศที่ตรงกัน',
  'listing.no_filtered_listings_description': 'ไม่มีประกาศของคุณที่ตรงกับคำค้นและตัวกรอง',
  'listing.no_filtered_listings_cta': 'เปลี่ยนตัวกรอง',
  'listings.more_failed': 'โหลดประกาศที่เหลือไม่สำเร็จ',
  'listings.create_new_listing': 'สร้างประกาศใหม่',

  'listing.help_message_repost_title': 'ถึงเวลาโพสต์ใหม่แล้วหรือยัง',
  'listing.help_message_repost_description': 'ประกาศเหล่านี้ไม่ได้โพสต์ใหม่มาสักพักแล้ว',
  'listing.help_message_boost_title': 'บูสต์อีกครั้งดีไหม',
  'listing.help_message_boost_description': 'ประกาศเหล่านี้คือประกาศที่คุณบูสต์ล่าสุด',
  'listing.help_message_spotlight_title': 'ใช้สปอตไลต์อีกครั้งดีไหม',
  'listing.help_message_spotlight_description': 'ประกาศเหล่านี้คือประกาศที่มีสปอตไลต์ล่าสุด',

  'listings.reported_singular': 'มีผู้แจ้งว่าทรัพย์ไม่ว่างแล้ว {value} ประกาศ',
  'listings.reported_plural': 'มีผู้แจ้งว่าทรัพย์ไม่ว่างแล้ว {value} ประกาศ',
  'listings.reported_none': 'ไม่มีประกาศที่ถูกแจ้งแล้ว',
  'listings.reported_unread': 'โหลดประกาศเหล่านี้ไม่สำเร็จ กรุณาลองอีกครั้ง',
  'listings.show': 'ดู',
  'listings.show_all': 'ดูทั้งหมด',

  'listings.outage_title': 'ระบบขัดข้องชั่วคราว',

  'listings.invalid_locations_title': 'บางทำเลใช้ไม่ได้แล้ว',
  'listings.invalid_locations': 'ประกาศในทำเลเหล่านี้แก้ไขหรือเผยแพร่ไม่ได้อีก',

  'listings.engagement_title': 'ประกาศของคุณได้ผลแค่ไหน',
  'listings.engagement_description': 'ดูทุกประกาศเทียบกัน',
  'listings.advertising_title': 'ให้คนเห็นประกาศมากขึ้น',
  'listings.advertising_description': 'บริการโฆษณาช่วยดันประกาศของคุณขึ้นในผลการค้นหา',

  'give_feedback.title': 'บอกเราว่าควรปรับปรุงรายการนี้อย่างไร',
  'give_feedback.btn_feedback': 'แสดงความคิดเห็น',

  'listings.published_title': 'เผยแพร่ประกาศแล้ว',
  'listings.published': 'ผู้ค้นหาจะเห็นภายในไม่กี่นาที'
}
