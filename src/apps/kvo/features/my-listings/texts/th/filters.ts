import type { filters as english } from '../en/filters'

export const filters: Record<keyof typeof english, string> = {
  'filter.bar.title': 'ตัวกรอง',
  'filter.bar.btn.reset': 'ล้าง',
  'listings.search': 'ค้นหาประกาศของคุณ',
  'listings.search_placeholder': 'รหัส โครงการ หรือชื่อประกาศ',
  'listings.sale_and_rent': 'ขายและเช่า',
  'sort.title': 'เรียงตาม',
  'sort.recent': 'ล่าสุด',
  'sort.recent_description': 'ใหม่สุดก่อน',
  'sort.oldest': 'เก่าที่สุด',
  'sort.oldest_description': 'เก่าสุดก่อน ซึ่งจะหมดอายุก่อน',
  'sort.price': 'ราคา',
  'sort.floor_area': 'พื้นที่ใช้สอย',
  'sort.quality': 'คะแนนคุณภาพ',
  'sort.name': 'ชื่อ',
  'sort.high_to_low': 'มากไปน้อย',
  'sort.a_to_z': 'ก ถึง ฮ'
}
