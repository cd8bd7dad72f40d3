import type { netInfo as en } from '../en/netInfo'
import type { Translated } from '../Texts'

export const netInfo: Translated<typeof en> = {
  'netinfo.heading': 'เชื่อมต่อไม่ได้',
  'netinfo.detail': 'อาจเป็นที่อินเทอร์เน็ตของคุณหรือระบบของเรา รอสักครู่แล้วลองอีกครั้ง',
  'netinfo.btn.try.again': 'ลองอีกครั้ง'
}
