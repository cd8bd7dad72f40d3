import type { Translated } from '../../../base/texts/Texts'
import type { en } from './en'

export const th: Translated<typeof en> = {
  'web.insights': 'ข้อมูลเชิงลึก',
  'web.open_in_tab': 'เปิดในแท็บใหม่',
  'web.not_loaded': 'ไม่สามารถโหลดหน้านี้ได้',
  'web.invoice_failed': 'ไม่สามารถดาวน์โหลดใบแจ้งหนี้ได้ โปรดลองอีกครั้ง'
}
