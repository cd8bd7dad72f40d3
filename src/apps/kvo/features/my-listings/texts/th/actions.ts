import type { actions as english } from '../en/actions'

export const actions: Record<keyof typeof english, string> = {
  'common.edit': 'แก้ไข',
  'common.removed': 'ลบ',
  'common.got_it': 'เข้าใจแล้ว',
  'common.msg.error': 'ทำรายการไม่สำเร็จ กรุณาลองอีกครั้ง',
  'ad_product.edit_listing': 'แก้ไขประกาศ',

  'listing.note': 'โน้ต',
  'listing.note_placeholder': 'มีเพียงคุณที่เห็นโน้ตนี้',
  'listings.mark_sold': 'ขายแล้ว',
  'listings.update_status': 'อัปเดตสถานะ',
  'listings.select_multiple': 'เลือกหลายประกาศ',
  'listings.share': 'แชร์',
  'listings.live_preview': 'ดูตัวอย่างประกาศ',
  'listings.deactivate': 'ปิดประกาศ',
  'listings.activate': 'เผยแพร่',
  'listings.reactivate': 'เผยแพร่อีกครั้ง',
  'listings.resume': 'เผยแพร่ต่อ',

  'listings.activated': '{listingTitle} เผยแพร่แล้ว',
  'listings.reactivated': '{listingTitle} เผยแพร่อีกครั้งแล้ว',
  'listings.resume_toast_message': 'ประกาศของคุณเผยแพร่ต่อจนถึงวันหมดอายุเดิม',

  'listing.card.deactivate.confirm': 'ปิดประกาศนี้ไหม',
  'listing.card.deactivate.cancel': 'ยกเลิก',
  'listings.deactivate_confirmation_title': 'ผู้ค้นหาจะไม่เห็นประกาศนี้อีก คุณเปิดใหม่ได้ภายหลัง',
  'promote_listing.deactivate.confirmation.desc': 'ประกาศนี้กำลังโปรโมตอยู่ แคมเปญจะสิ้นสุดเมื่อคุณปิดประกาศ',
  'listings.offline': 'คุณออฟไลน์อยู่ ยังไม่มีการเปลี่ยนแปลงใดๆ โปรดลองอีกครั้งเมื่อเชื่อมต่ออินเทอร์เน็ตแล้ว',
  'listings.outcome_unknown': 'เราไม่ทราบว่าดำเนินการสำเร็จหรือไม่ โปรดตรวจสอบประกาศของคุณก่อนลองอีกครั้ง',
  'listings.deactivated': 'ปิด {listingTitle} แล้ว',

  'listings.confirm_delete_title': 'ลบประกาศนี้ไหม',
  'listings.confirm_delete': '{listingTitle} จะถูกลบอย่างถาวร',
  'listings.deleted': 'ลบประกาศแล้ว',
  'listings.error.removed': 'ลบประกาศไม่ได้',

  'listings.confirm_sold_title': 'ประกาศนี้ขายแล้วใช่ไหม',
  'listings.confirm_sold': '{listingTitle} จะย้ายไปอยู่ในประกาศที่ผ่านมา',
  'listings.marked_sold': 'บันทึกว่า {listingTitle} ขายแล้ว',

  'common.message.invalid_location.title': 'ทำเลนี้ใช้ไม่ได้แล้ว',
  'common.message.invalid_location.body': 'ทำเลนี้ไม่อนุญาตให้{action} กรุณาสร้างประกาศใหม่',
  'common.message.invalid_location.note': 'ประกาศของคุณจะแสดงต่อจนกว่าจะหมดอายุ',
  'common.message.invalid_location.activation': 'แก้ไขหรือเผยแพร่',

  'listings.issues_to_fix.unit_photos.title': 'เพิ่มรูปของยูนิต',
  'listings.issues_to_fix.unit_photos.body': 'ประกาศต้องมีรูปก่อนเผยแพร่',
  'listings.issues_to_fix.unit_photos.btn_text': 'เพิ่มรูป',

  'ad_product.disabled.product.warning.title': 'คุณมีสิ่งที่ดีกว่าแล้ว',
  'ad_product.disabled.product.warning.description.zephra': 'Zephra Pro รวมทุกอย่างของ Zephra แล้ว',
  'ad_product.disabled.product.warning.description.boost': 'แพ็กเกจ Zephra ของประกาศนี้รวมบูสต์แล้ว',
  'ad_product.disabled.product.warning.description.boost-v2': 'Zephra Pro รวมบูสต์แล้ว',
  'ad_product.disabled.product.warning.description.spotlight': 'Zephra รวมสปอตไลต์แล้ว',
  'alert.listing_select.warning.title': 'โพสต์ประกาศนี้ใหม่ไม่ได้',
  'alert.listing_select.warning.caption': 'เลือกประกาศอื่น หรือลองอีกครั้งภายหลัง',
  'listings.repost_not_allowed_title': 'เพิ่งโพสต์ใหม่ไปไม่ถึงหนึ่งวัน',
  'listings.repost_not_allowed_yet': 'คุณโพสต์ประกาศนี้ใหม่ได้ในภายหลัง',
  'listings.repost_not_allowed_description': 'คุณโพสต์ประกาศนี้ใหม่ได้อีกครั้งในวัน{weekday}ที่ {date}',
  'listings.paid_repost_not_allowed_title': 'เพิ่งโพสต์ใหม่แบบชำระเครดิตไปไม่ถึงหนึ่งวัน',
  'listings.paid_repost_not_allowed_description': 'คุณโพสต์ใหม่แบบชำระเครดิตได้อีกครั้งในวัน{weekday}ที่ {date}',

  'zephra-pro.no_slots.title': 'Zephra Pro ในโครงการนี้เต็มแล้ว',
  'zephra-pro.no_slots.description': 'เราแจ้งคุณได้เมื่อมีที่ว่างในโครงการนี้',
  'zephra-pro.no_slots.stop': 'ไม่ต้องแจ้ง'
}
