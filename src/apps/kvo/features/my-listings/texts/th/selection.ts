import type { selection as english } from '../en/selection'

export const selection: Record<keyof typeof english, string> = {
  'listings.select_listing(s)': 'เลือกประกาศ',
  'common.count_selected': 'เลือกแล้ว {amount} รายการ',
  'listings.select_all': 'เลือกทั้งหมด',
  'listings.unselect_all': 'ล้างที่เลือก',
  'listings.deactivate_listings': 'ปิดประกาศที่เลือกหรือไม่',
  'listings.deactivate_confirmation_description_singular': 'ผู้ค้นหาจะไม่เห็น<b>ประกาศ {amount} รายการ</b>นี้อีก',
  'listings.deactivate_confirmation_description_plural': 'ผู้ค้นหาจะไม่เห็น<b>ประกาศ {amount} รายการ</b>นี้อีก',
  'listings.deactivate_many_for_now': 'คุณเผยแพร่อีกครั้งได้ภายหลัง',
  'listings.deactivate_many_for_credits': 'คุณเผยแพร่อีกครั้งได้ภายหลังโดยใช้เครดิต',
  'listings.deactivate_some_for_good': 'ประกาศที่ทำเลใช้ไม่ได้แล้วจะเผยแพร่อีกครั้งไม่ได้',
  'listings.deactivate_copies_stay': 'ประกาศที่อยู่บน Sembrio ด้วยจะยังเผยแพร่อยู่ที่นั่น',
  'promote_listing.bulk.deactivate.confirmation.desc': 'ในจำนวนนี้มีประกาศที่กำลังโปรโมตอยู่ แคมเปญจะสิ้นสุดเมื่อคุณปิดประกาศ',
  'listings.deactivated_successfully_singular': 'ปิดประกาศแล้ว {amount} รายการ',
  'listings.deactivated_successfully_plural': 'ปิดประกาศแล้ว {amount} รายการ'
}
