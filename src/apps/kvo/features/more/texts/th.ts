import type { en } from './en'

export const th: typeof en = {
  'more.title': 'เพิ่มเติม',
  'more.ad_credit_report': 'รายงานเครดิตโฆษณา',
  'more.billing_receipts': 'ใบเสร็จรับเงิน',
  'more.notifications': 'การแจ้งเตือน',
  'more.help': 'ความช่วยเหลือ',
  'more.language': 'ภาษา',
  'more.sign_out': 'ออกจากระบบ',
  'more.sign_out_question': 'ต้องการออกจากระบบไหม',
  'more.sign_out_description': 'คุณต้องใช้รหัสผ่านเพื่อเข้าสู่ระบบอีกครั้ง',
  'listings.until': 'ถึง'
}
