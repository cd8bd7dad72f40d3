import type { listingActions as en } from '../en/listingActions'
import type { Translated } from '../Texts'

export const listingActions: Translated<typeof en> = {
  'common.confirm': 'ยืนยัน',
  'edit_listings.cancel_dialog_title': 'หยุดแก้ไขโดยไม่บันทึกหรือไม่',
  'edit_listings.cancel_dialog_description': 'การแก้ไขล่าสุดของคุณจะหายไป',
  'common.no.thanks': 'ไม่หยุด',
  'common.yes.cancel.it': 'หยุด',
  'outage.btn.dismiss': 'ปิด',
  'generic.error.msg': 'ทำรายการไม่สำเร็จ กรุณาลองอีกครั้ง',

  'listings.multiselect_maximum_limit_title': 'เลือกครบจำนวนแล้ว',
  'listings.multiselect_maximum_limit_description': 'คุณเลือกประกาศได้ครั้งละไม่เกิน {amount} รายการ',
  'listings.confirm_publish_title': 'เผยแพร่ประกาศนี้หรือไม่',
  'listings.confirm_publish_description_singular': 'การเผยแพร่จะใช้ {amount} เครดิต',
  'listings.confirm_publish_description_plural': 'การเผยแพร่จะใช้ {amount} เครดิต',
  'listings.confirm_publish_sub_description_singular': 'คุณมี {balance} เครดิต',
  'listings.confirm_publish_sub_description_plural': 'คุณมี {balance} เครดิต',
  'listings.confirm_reactivate_title': 'เผยแพร่ประกาศนี้อีกครั้งหรือไม่',
  'listings.confirm_reactivate_description_singular': 'การเผยแพร่อีกครั้งจะใช้ {amount} เครดิต',
  'listings.confirm_reactivate_description_plural': 'การเผยแพร่อีกครั้งจะใช้ {amount} เครดิต',

  'ad_product.confirm_repost': 'โพสต์ประกาศนี้ใหม่หรือไม่',
  'ad_product.confirm_paid_repost': 'ใช้เครดิตโพสต์ประกาศนี้ใหม่หรือไม่',
  'ad_product.repost_description': 'เครดิตที่ใช้โพสต์ใหม่: {amount}',
  'ad_product.paid_repost_description': 'เครดิตที่ใช้โพสต์ใหม่: {amount}',
  'ad_product.repost_sub_description': 'ยอดเครดิตของคุณ: {amount}',
  'ad_product.paid_repost_sub_description': 'ยอดเครดิตของคุณ: {amount}',
  'ad_product.repost_successfully': 'โพสต์ใหม่แล้ว: {listingTitle}',
  'ad_product.extend_successfully': 'ต่ออายุประกาศแล้ว: {listingTitle}',

  'ad_product.repost_error_no_credits': 'เครดิตของคุณไม่พอ',
  'ad_product.repost_error_limit_reached': 'คุณมีประกาศที่เผยแพร่อยู่ครบจำนวนแล้ว',
  'ad_product.repost_error_reposted_recently': 'ประกาศนี้เพิ่งลงไปไม่ถึงหนึ่งวัน กรุณาลองอีกครั้งภายหลัง',
  'ad_product.paid_repost_error_reposted_recently': 'ประกาศนี้เพิ่งโพสต์ใหม่แบบใช้เครดิตไปไม่ถึงหนึ่งวัน กรุณาลองอีกครั้งภายหลัง',
  'ad_product.repost_error_not_allowed': 'ลงประกาศนี้ไม่ได้',
  'ad_product.paid_repost_error_not_allowed': 'โพสต์ประกาศนี้ใหม่แบบใช้เครดิตไม่ได้',
  'ad_product.repost_error_credits_missmatch': 'ราคาเปลี่ยนแล้ว กรุณาดูราคาใหม่ก่อนลองอีกครั้ง',
  'ad_product.paid_repost_error_credits_missmatch': 'ราคาโพสต์ใหม่แบบใช้เครดิตเปลี่ยนแล้ว กรุณาดูราคาใหม่ก่อนลองอีกครั้ง',
  'ad_product.activate_error_credits_missmatch': 'ราคาเผยแพร่ประกาศนี้เปลี่ยนแล้ว กรุณาดูราคาใหม่ก่อนลองอีกครั้ง',
  'listing.missing_required_feld': 'ข้อมูลยังไม่ครบ กรุณากรอกให้ครบแล้วลองอีกครั้ง',

  'ad_product.last-repost': 'โพสต์ใหม่เมื่อ {date}',
  'ad_product.last-paid-repost': 'โพสต์ใหม่แบบใช้เครดิตเมื่อ {date}',
  'ad_product.last-auto-repost': 'โพสต์ใหม่อัตโนมัติสิ้นสุดเมื่อ {date}',
  'ad_product.last-boost': 'บูสต์สิ้นสุดเมื่อ {date}',
  'ad_product.last-boost-v2': 'บูสต์สิ้นสุดเมื่อ {date}',
  'ad_product.last-spotlight': 'สปอตไลต์สิ้นสุดเมื่อ {date}',
  'ad_product.last-ranked-spotlight': 'สปอตไลต์สิ้นสุดเมื่อ {date}',
  'ad_product.last-premium': 'พรีเมียมสิ้นสุดเมื่อ {date}',
  'ad_product.last-zephra': 'Zephra สิ้นสุดเมื่อ {date}',
  'ad_product.last-zephra-pro': 'Zephra Pro สิ้นสุดเมื่อ {date}',
  'ad_product.last-other': 'สิ้นสุดเมื่อ {date}',

  'promote_listing.insufficient.ac.1.listing.desc':
    'ประกาศ [{listingId}] จะหยุดโปรโมตในวันที่ {stopDate} เพราะเครดิตโฆษณาของคุณใกล้หมด',
  'promote_listing.insufficient.ac.3.or.less.listings.desc': 'เครดิตโฆษณาของคุณไม่พอสำหรับโปรโมตประกาศเหล่านี้:{descIds}',
  'promote_listing.insufficient.ac.3.or.more.listings.desc':
    'เครดิตโฆษณาของคุณไม่พอสำหรับโปรโมตประกาศเหล่านี้:{descIds} และอีก {amount} รายการ',
  'promote_listing.insufficient.pc.1.listing.desc':
    'ประกาศ [{listingId}] จะหยุดโปรโมตในวันที่ {stopDate} เพราะไพรม์เครดิตของคุณใกล้หมด',
  'promote_listing.insufficient.pc.3.or.less.listings.desc': 'ไพรม์เครดิตของคุณไม่พอสำหรับโปรโมตประกาศเหล่านี้:{descIds}',
  'promote_listing.insufficient.pc.3.or.more.listings.desc':
    'ไพรม์เครดิตของคุณไม่พอสำหรับโปรโมตประกาศเหล่านี้:{descIds} และอีก {amount} รายการ',
  'promote_listing.contact.account.manager.desc.ac': 'หากต้องการเครดิตโฆษณาเพิ่ม กรุณาติดต่อผู้ดูแลบัญชีของคุณ',
  'promote_listing.contact.account.manager.desc': 'หากต้องการไพรม์เครดิตเพิ่ม กรุณาติดต่อผู้ดูแลบัญชีของคุณ'
}
