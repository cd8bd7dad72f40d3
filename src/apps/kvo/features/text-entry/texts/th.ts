import type { en } from './en'

export const th: Record<keyof typeof en, string> = {
  'common.save': 'บันทึก',
  'text_entry.count': '{count} จาก {limit} ตัวอักษร'
}
