import type { listingPieces as en } from '../en/listingPieces'

export const listingPieces: typeof en = {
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
  'promotion_chart.label': 'ผลลัพธ์รายวัน'
}
