/*
 * Holds the Thai texts for the ids that the English table defines, with the same placeholders in
 * braces.
 */
import type { en } from './en'

/**
 * A missing or misspelt key is a compile error. Placeholders aren't compared, so keep `{title}`
 * and `{count}` as they are in English.
 */
export const th: Record<keyof typeof en, string> = {
  'notifications.all': 'ทั้งหมด',
  'notifications.unread': 'ยังไม่ได้อ่าน',
  'notifications.none': 'คุณอ่านครบทุกรายการแล้ว',
  'notifications.options': 'ตัวเลือกสำหรับ “{title}”',
  'notifications.read': 'อ่านแล้ว',
  'notifications.delete': 'ลบ',
  'notifications.mark_as_read': 'ทำเครื่องหมายว่าอ่านแล้ว',
  'notifications.delete_notification': 'ลบการแจ้งเตือน',
  'notifications.not_saved': 'บันทึกไม่สำเร็จ กรุณาลองอีกครั้ง',

  'notifications.onboarding.read': 'ปัดไปทางขวาเพื่อทำเครื่องหมายว่าอ่านแล้ว',
  'notifications.onboarding.delete': 'ปัดไปทางซ้ายเพื่อลบการแจ้งเตือน',

  'notifications.age.s': '{count} วิ',
  'notifications.age.m': '{count} นาที',
  'notifications.age.h': '{count} ชม.',
  'notifications.age.d': '{count} วัน'
}
