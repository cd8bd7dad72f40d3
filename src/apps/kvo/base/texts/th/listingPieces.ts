import type { listingPieces as en } from '../en/listingPieces'
import type { Translated } from '../Texts'

export const listingPieces: Translated<typeof en> = {
  'common.delete': 'ลบ',

  'listings.your_listing_performance': 'ผลงานของประกาศ',
  'listings.leader_performance': 'ประกาศนี้<b>อยู่ในกลุ่มที่ดีที่สุด</b>เมื่อเทียบกับประกาศที่ใกล้เคียงกัน',
  'listings.almost_leader_performance': 'ประกาศนี้<b>เกือบถึงกลุ่มที่ดีที่สุด</b>เมื่อเทียบกับประกาศที่ใกล้เคียงกัน',
  'listings.average_performance': 'ประกาศนี้<b>ทำได้ตามค่าเฉลี่ย</b>ของประกาศที่ใกล้เคียงกัน',
  'listings.below_average_performance': 'มีคนเห็นประกาศนี้<b>น้อยกว่า</b>ประกาศที่ใกล้เคียงกัน',
  'performance.tab.disabled': 'ดูผลลัพธ์ได้เมื่อประกาศเปิดใช้งานอยู่',

  'rating_entry.rating': 'คะแนนเฉลี่ยของคุณคือ {rating} ดูรีวิวของคุณ',
  'rating_entry.reviews': 'ดูรีวิวของคุณ',

  'listing_video.on_its_way': 'กำลังอัปโหลด…',
  'media_tile.photo': 'รูปที่ {number}',
  'media_tile.floor_plan': 'แปลนห้องที่ {number}',
  'media_tile.video': 'วิดีโอที่ {number}',
  'media_tile.virtual_tour': 'ทัวร์เสมือนจริงที่ {number}',
  'media_tile.move_earlier': 'เลื่อนขึ้นก่อน',
  'media_tile.move_later': 'เลื่อนไปทีหลัง',
  'media_tile.place': 'ลำดับที่ {place} จาก {count}',

  'promotion_chart.label': 'ผลลัพธ์รายวัน'
}
