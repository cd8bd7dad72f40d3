import type { availability as english } from '../en/availability'

export const availability: Record<keyof typeof english, string> = {
  'listing_availability_status.nla-warn.alert.text': 'ประกาศนี้ยังว่างอยู่หรือไม่',
  'listing_availability_status.nla-warn.alert.sub-text': 'ประกาศนี้อาจไม่ว่างแล้ว โปรดอัปเดตสถานะภายในวันที่ {date}',
  'listing_availability_status.nla-warn-organic.alert.sub-text':
    'ผู้หาบ้านแจ้งว่าประกาศนี้ไม่ว่างแล้ว โปรดอัปเดตสถานะภายในวันที่ {date}',
  'listing_availability_status.nla-confirm.alert.text': 'มีรายงานว่าไม่ว่างแล้ว',
  'listing_availability_status.nla-confirm.alert.sub-text': 'เท่าที่เราทราบ ประกาศนี้ไม่ว่างแล้ว โปรดอัปเดตสถานะภายในวันที่ {date}',
  'listing_availability_status.ongoing-offer.alert.text': 'มีข้อเสนอหรืออยู่ระหว่างทำธุรกรรม',
  'listing_availability_status.ongoing-offer.alert.sub-text': 'ผู้หาบ้านเห็นว่ามีข้อเสนออยู่แล้ว โปรดอัปเดตสถานะภายในวันที่ {date}',

  'listing_availability_status.agent-action.sub-title': 'สถานะปัจจุบันของประกาศนี้คืออะไร',
  'listing_availability_status.agent-action.option.available': 'ว่าง',
  'listing_availability_status.agent-action.option.available.description':
    'ประกาศยังแสดงอยู่ และข้อมูลการรายงานจะถูกลบออกจากประกาศ',
  'listing_availability_status.none.agent-action.option.available.description': 'ประกาศยังแสดงอยู่',
  'listing_availability_status.ongoing-offer.agent-action.option.available.description':
    'ประกาศยังแสดงอยู่ และจะไม่แสดงว่ามีข้อเสนออีก',
  'listing_availability_status.agent-action.option.ongoing-offer': 'มีข้อเสนอ/อยู่ระหว่างทำธุรกรรม',
  'listing_availability_status.agent-action.option.ongoing-offer.description':
    'ผู้ใช้จะเห็นสถานะนี้ ประกาศยังแสดงอยู่และคุณยังได้รับลูกค้าต่อไป',
  'listing_availability_status.agent-action.option.sold': 'ขายแล้ว',
  'listing_availability_status.agent-action.option.sold.description': 'ประกาศจะถูกปิดและทำเครื่องหมายว่าขายแล้ว',
  'listing_availability_status.agent-action.option.rented': 'ให้เช่าแล้ว',
  'listing_availability_status.agent-action.option.rented.description': 'ประกาศจะถูกปิดและทำเครื่องหมายว่าให้เช่าแล้ว',
  'listing_availability_status.agent-action.button.update': 'อัปเดต',
  'listing_availability_status.updated': 'อัปเดตสถานะแล้ว: {status}',

  'listing-availability-status.tip.title': 'อัปเดตสถานะ',
  'listing-availability-status.tip.description': 'ตอนนี้คุณจัดการทุกขั้นตอนของประกาศได้ด้วยการอัปเดตสถานะ',
  'listing-availability-status.tip.action-title': 'เข้าใจแล้ว'
}
