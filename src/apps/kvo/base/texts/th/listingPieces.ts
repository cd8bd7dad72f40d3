import type { listingPieces as en } from '../en/listingPieces'
import type { Translated } from '../Texts'

export const listingPieces: Translated<typeof en> = {
  'common.delete': 'ลบ',

  'listings.your_listing_performance': 'ประสิทธิภาพประกาศ',
  'listings.leader_performance': 'ประกาศนี้<b>อยู่ในกลุ่มที่ดีที่สุด</b>ของประกาศที่คล้ายกัน',
  'listings.almost_leader_performance': 'ประกาศนี้<b>ใกล้เคียงกลุ่มที่ดีที่สุด</b>ของประกาศที่คล้ายกัน',
  'listings.average_performance': 'ประกาศนี้<b>อยู่ในเกณฑ์เฉลี่ย</b>ของประกาศที่คล้ายกัน',
  'listings.below_average_performance': 'มีคนเห็นประกาศนี้<b>น้อยกว่า</b>ประกาศที่คล้ายกัน',
  'performance.tab.disabled': 'ดูประสิทธิภาพได้เฉพาะประกาศที่เผยแพร่อยู่',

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
