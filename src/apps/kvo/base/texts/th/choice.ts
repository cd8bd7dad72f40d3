import type { choice as en } from '../en/choice'
import type { Translated } from '../Texts'

export const choice: Translated<typeof en> = {
  'balance_credits_info.ad': 'เครดิตโฆษณา',
  'balance_credits_info.prime': 'ไพรม์เครดิต',
  'balance_credits_info.expiring_tag': 'ใกล้หมดอายุ',
  'balance_credits_info.low_tag': 'เหลือน้อย',
  'numeric_stepper.days': 'วัน',
  'rating_stars.out_of_five': '{rating} จาก 5',
  'common.yes': 'ใช่',
  'common.no': 'ไม่ใช่',
  'toggle.on': 'เปิด',
  'toggle.off': 'ปิด'
}
