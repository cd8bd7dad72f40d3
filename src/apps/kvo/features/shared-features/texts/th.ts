import type { Translated } from '../../../base/texts/Texts'
import type { en } from './en'

export const th: Translated<typeof en> = {
  'performance_report.export.error.title': 'ส่งออกไม่สำเร็จ',
  'performance_report.export.error.description': 'เกิดข้อผิดพลาดระหว่างส่งออก กรุณาลองอีกครั้ง'
}
