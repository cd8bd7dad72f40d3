import type { availability as english } from '../en/availability'

export const availability: Record<keyof typeof english, string> = {
  'listing_availability_status.nla-warn.alert.text': 'ทรัพย์นี้ยังว่างอยู่หรือไม่',
  'listing_availability_status.nla-warn.alert.sub-text': 'ทรัพย์นี้อาจไม่ว่างแล้ว กรุณาอัปเดตสถานะภายในวันที่ {date}',
  'listing_availability_status.nla-warn-organic.alert.sub-text':
    'ผู้ที่กำลังหาบ้านแจ้งว่าทรัพย์นี้ไม่ว่างแล้ว กรุณาอัปเดตสถานะภายในวันที่ {date}',
  'listing_availability_status.nla-confirm.alert.text': 'มีผู้แจ้งว่าไม่ว่างแล้ว',
  'listing_availability_status.nla-confirm.alert.sub-text': 'จากข้อมูลที่เรามี ทรัพย์นี้ไม่ว่างแล้ว กรุณาอัปเดตสถานะภายในวันที่ {date}',
  'listing_availability_status.ongoing-offer.alert.text': 'มีผู้เสนอราคาหรืออยู่ระหว่างทำธุรกรรม',
  'listing_availability_status.ongoing-offer.alert.sub-text':
    'ผู้ที่กำลังหาบ้านเห็นว่ามีผู้เสนอราคาแล้ว กรุณาอัปเดตสถานะภายในวันที่ {date}',

  'listing_availability_status.agent-action.sub-title': 'สถานะปัจจุบันของประกาศนี้',
  'listing_availability_status.agent-action.option.available': 'ว่าง',
  'listing_availability_status.agent-action.option.available.description': 'ประกาศยังเผยแพร่อยู่ และข้อมูลที่มีผู้แจ้งจะถูกลบออก',
  'listing_availability_status.none.agent-action.option.available.description': 'ประกาศยังเผยแพร่อยู่',
  'listing_availability_status.ongoing-offer.agent-action.option.available.description':
    'ประกาศยังเผยแพร่อยู่ และจะไม่แสดงว่ามีผู้เสนอราคาอีก',
  'listing_availability_status.agent-action.option.ongoing-offer': 'มีผู้เสนอราคา/อยู่ระหว่างทำธุรกรรม',
  'listing_availability_status.agent-action.option.ongoing-offer.description':
    'ผู้ใช้จะเห็นสถานะนี้ ประกาศยังเผยแพร่อยู่ และยังมีผู้สนใจติดต่อคุณได้',
  'listing_availability_status.agent-action.option.sold': 'ขายแล้ว',
  'listing_availability_status.agent-action.option.sold.description': 'ประกาศจะถูกปิดและเปลี่ยนสถานะเป็นขายแล้ว',
  'listing_availability_status.agent-action.option.rented': 'ให้เช่าแล้ว',
  'listing_availability_status.agent-action.option.rented.description': 'ประกาศจะถูกปิดและเปลี่ยนสถานะเป็นให้เช่าแล้ว',
  'listing_availability_status.agent-action.button.update': 'อัปเดต',
  'listing_availability_status.updated': 'อัปเดตสถานะแล้ว: {status}',

  'listing-availability-status.tip.title': 'อัปเดตสถานะ',
  'listing-availability-status.tip.description': 'จัดการประกาศได้ทุกขั้นตอนด้วย “อัปเดตสถานะ”',
  'listing-availability-status.tip.action-title': 'เข้าใจแล้ว'
}
