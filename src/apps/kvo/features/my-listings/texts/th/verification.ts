import type { verification as english } from '../en/verification'

export const verification: Record<keyof typeof english, string> = {
  'vl.badge.eligible': 'ยังไม่ยืนยัน',
  'vl.badge.in_review': 'กำลังตรวจสอบ',
  'vl.badge.verified': 'ยืนยันแล้ว',
  'vl.badge.expiring_singular': 'ยืนยันแล้ว เหลือ {days} วัน',
  'vl.badge.expiring_plural': 'ยืนยันแล้ว เหลือ {days} วัน',
  'vl.badge.renew': 'กำลังต่ออายุ',
  'vl.badge.expired': 'การยืนยันหมดอายุ',
  'vl.badge.rejected': 'การยืนยันไม่ผ่าน',
  'vl.badge.removed': 'ถูกยกเลิกการยืนยัน',
  'vl.badge.extension_rejected': 'การต่ออายุไม่ผ่าน',
  'vl.file.size.exceeds.limit': 'ไฟล์มีขนาดใหญ่กว่า {maxLimit}',
  'vl.files_unreadable': 'เปิดไฟล์บางไฟล์ไม่ได้ จึงยังไม่ได้เพิ่มไฟล์ใด หากไฟล์อยู่บนคลาวด์เท่านั้น โปรดดาวน์โหลดลงเครื่องก่อน',
  'vl.document.unsupported.file.type': 'ใช้ไฟล์ประเภทนี้ไม่ได้'
}
