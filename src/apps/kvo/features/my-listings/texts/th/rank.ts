import type { rank as english } from '../en/rank'

export const rank: Record<keyof typeof english, string> = {
  'rank-visibility-prompt-ranking-text': 'อันดับ {rank}',
  'rank-visibility-prompt-total-text': 'จาก {total}',
  'rank-visibility-prompt-ranking-fa-count-text': 'แสดงเป็นอันดับแรก',
  'rank-visibility-prompt-ranking-fa-text': 'ในสล็อตของคุณ',
  'discount-visibility-prompt.single': '{productType} ลด {discount}%',
  'discount-visibility-prompt.multiple': 'ลดราคาบริการโฆษณา {count} รายการ',

  'listing-rank-modal.title': 'เพิ่มอันดับประกาศ',
  'listing-rank-modal-rank-banner-updated': 'อัปเดต {rankUpdatedAt}',
  'listing-rank-modal.featured_agent': 'เอเจนต์แนะนำ',
  'listing-rank-modal.station': 'สถานีใกล้เคียง',
  'listing-rank-modal.failed': 'โหลดวิธีเพิ่มอันดับประกาศนี้ไม่สำเร็จ',
  'listing-rank-modal.nothing': 'ตอนนี้ยังไม่มีวิธีเพิ่มอันดับประกาศนี้อีก',
  'listing-rank-modal.place': 'แสดงที่',
  'listing-rank-modal.period': 'ตั้งแต่',
  'listing-rank-modal.until': 'ถึง',
  'listing-rank-modal.cost': 'ค่าใช้จ่าย',
  'listing-rank-modal.balance': 'คุณมี',
  'listing-rank-modal.suggestion': 'ผลที่ได้',
  'listing-rank-modal.expected_rank': 'ประกาศของคุณอาจขึ้นไปอยู่อันดับ {rank} จาก {total}',
  'listing-rank-modal.repost_suggestion': 'ประกาศของคุณจะกลับขึ้นไปอยู่ด้านบนของกลุ่ม',
  'listing-rank-modal.zephra_suggestion': 'ประกาศของคุณจะอยู่เหนือประกาศที่ไม่มี Zephra เป็นเวลาหนึ่งสัปดาห์',
  'listing-rank-modal.slot_suggestion': 'คุณและประกาศนี้จะแสดงเหนือประกาศอื่นทั้งหมดเป็นเวลา 30 วัน',
  'listing-rank-modal.activate_zephra': 'เปิดใช้ Zephra',
  'listing-rank-modal.zephra_activated': 'เปิดใช้ Zephra ให้ประกาศของคุณแล้ว',
  'listing-rank-modal.book': 'จอง 30 วัน',
  'listing-rank-modal.not_first': 'จองสล็อตแล้ว แต่ประกาศนี้อาจยังไม่ได้อยู่อันดับแรก คุณเลือกได้ว่าจะให้ประกาศใดอยู่อันดับแรก',
  'listing-rank-modal.booked_not_read': 'จองสล็อตแล้ว แต่ยังอัปเดตรายละเอียดไม่ได้',
  'listing-rank-modal.opens_on': 'สล็อตนี้จองได้ตั้งแต่ {date}',
  'listing-rank-modal.not_enough_credits': 'เครดิตไม่พอ',
  'listing-rank-modal.not_enough_credits_description': 'เครดิตของคุณไม่พอสำหรับการเพิ่มอันดับประกาศนี้ เติมเครดิตแล้วลองอีกครั้ง',
  'listing-rank-modal-mrt-details-title': 'เป็นเอเจนต์แนะนำใกล้สถานี',
  'listing-rank-modal-mrt-details-title-subtext': 'ผู้ที่ค้นหาบริเวณนี้จะเห็นคุณก่อน',

  'featured_agent.booking.confirm_booking_alert_title': 'จองสล็อตนี้หรือไม่',
  'featured_agent.booking.confirm_booking_rank_alert_description_singular':
    'สล็อต {faTypeLabel} เริ่ม <b>{date}</b>\nใช้ <b>{amount} ไพรม์เครดิต</b>',
  'featured_agent.booking.confirm_booking_rank_alert_description_plural':
    'สล็อต {faTypeLabel} เริ่ม <b>{date}</b>\nใช้ <b>{amount} ไพรม์เครดิต</b>',
  insufficient_prime_credits: 'ไพรม์เครดิตของคุณไม่พอสำหรับสล็อตนี้',
  'common.alert': 'ทำรายการไม่สำเร็จ',
  'listing.product.auto.failure': 'ไม่มีการเปลี่ยนแปลงใดๆ กรุณาลองอีกครั้ง'
}
