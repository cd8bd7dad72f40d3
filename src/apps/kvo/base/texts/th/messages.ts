import type { messages as en } from '../en/messages'
import type { Translated } from '../Texts'
import { netInfo } from './netInfo'

export const messages: Translated<typeof en> = {
  ...netInfo,
  'common.new': 'ใหม่',
  'notification_alert.learn_more': 'ดูเพิ่มเติม',
  'tooltip.step': '{step} จาก {total}',

  'generic.server.error.desc': 'กรุณารอสักครู่แล้วลองอีกครั้ง',
  'generic.no.found.title': 'ไม่พบข้อมูล',
  'generic.no.found.description': 'ตรวจสอบตัวสะกด หรือลองค้นหาด้วยคำอื่น',

  'edit_listing.postal_code_note.title': 'รหัสไปรษณีย์ไม่ถูกต้องใช่ไหม',
  'edit_listing.postal_code_note.note_description_1':
    'เมื่อลงประกาศแล้วจะเปลี่ยนรหัสไปรษณีย์เองไม่ได้ หากต้องการแก้ไข กรุณาอีเมลถึง {email} หรือโทร {phone}',
  'edit_listing.postal_code_note.note_description_2': 'กรุณาเตรียมรหัสประกาศและรหัสไปรษณีย์ที่ถูกต้องไว้ด้วย',

  'listings.link_copied': 'คัดลอกลิงก์แล้ว',
  'listings.link_ready': 'ลิงก์พร้อมแล้ว กดอีกครั้งเพื่อแชร์',
  'agent_rating.share_url.title': 'รีวิวจากลูกค้าของฉัน',
  'agent_rating.share_url.error': 'โหลดลิงก์รีวิวของคุณไม่สำเร็จ กรุณาลองอีกครั้ง',

  'listings.apply_filter': 'ใช้ตัวกรอง'
}
