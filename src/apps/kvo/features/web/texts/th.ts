import type { Translated } from '../../../base/texts/Texts'
import type { en } from './en'

export const th: Translated<typeof en> = {
  'web.insights': 'ข้อมูลเชิงลึก',
  'web.open_in_tab': 'เปิดในแท็บใหม่',
  'web.not_loaded': 'โหลดหน้านี้ไม่สำเร็จ กรุณาลองอีกครั้งภายหลัง',
  'web.invoice_failed': 'ดาวน์โหลดใบแจ้งหนี้ไม่สำเร็จ กรุณาลองอีกครั้ง'
}
