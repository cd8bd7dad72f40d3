import type { verification as english } from '../en/verification'

export const verification: Record<keyof typeof english, string> = {
  'vl.badge.eligible': 'ยังไม่ยืนยัน',
  'vl.badge.in_review': 'กำลังตรวจสอบ',
  'vl.badge.verified': 'ยืนยันแล้ว',
  'vl.badge.expiring_singular': 'ยืนยันแล้ว เหลือ {days} วัน',
  'vl.badge.expiring_plural': 'ยืนยันแล้ว เหลือ {days} วัน',
  'vl.badge.renew': 'กำลังตรวจสอบการต่ออายุ',
  'vl.badge.expired': 'การยืนยันหมดอายุ',
  'vl.badge.rejected': 'การยืนยันไม่ผ่าน',
  'vl.badge.removed': 'ถูกยกเลิกการยืนยัน',
  'vl.badge.extension_rejected': 'การต่ออายุไม่ผ่าน',
  'vl.file.size.exceeds.limit': 'ไฟล์มีขนาดใหญ่กว่า {maxLimit}',
  'vl.files_unreadable': 'เปิดบางไฟล์ไม่ได้ จึงไม่ได้เพิ่มไฟล์ใดเลย หากไฟล์อยู่บนคลาวด์เท่านั้น กรุณาดาวน์โหลดลงเครื่องก่อน',
  'vl.document.unsupported.file.type': 'ใช้ไฟล์ประเภทนี้ไม่ได้'
}
