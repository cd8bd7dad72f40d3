import type { Translated } from '../../../../../base/texts/Texts'
import type { labels as english } from '../en/labels'

export const labels: Translated<typeof english> = {
  'lead.labels.empty': 'ยังไม่มีป้ายกำกับ',
  'lead.labels.choose': 'เลือกป้ายกำกับ',
  'lead.labels.create': 'สร้างป้ายกำกับ',
  'lead.labels.change': 'แก้ไขป้ายกำกับ',
  'lead.labels.change_name': 'แก้ไข {name}',
  'lead.labels.delete_name': 'ลบ {name}',

  'lead.labels.name': 'ชื่อ',
  'lead.labels.name.placeholder': 'เช่น “โทรกลับ”',
  'lead.labels.colour': 'สี',
  'lead.labels.colour.red.primary': 'แดง',
  'lead.labels.colour.green.primary': 'เขียว',
  'lead.labels.colour.orange.primary': 'ส้ม',
  'lead.labels.colour.grey.primary': 'เทา',
  'lead.labels.colour.red.secondary': 'แดงอ่อน',
  'lead.labels.colour.green.secondary': 'เขียวอ่อน',
  'lead.labels.colour.orange.secondary': 'ส้มอ่อน',
  'lead.labels.colour.grey.secondary': 'เทาอ่อน',
  'lead.labels.label_name_length_error': 'ชื่อยาวได้ไม่เกิน {limit} ตัวอักษร',
  'lead.labels.label_name_unsupported_chars_error': 'ชื่อมี “|” หรือ “;” ไม่ได้',
  'lead.labels.label_duplicate_name_error': 'คุณมีป้ายกำกับชื่อนี้อยู่แล้ว',

  'lead.labels.add.title': 'รู้ว่าคุยกับผู้สนใจแต่ละรายถึงไหนแล้ว',
  'lead.labels.add.desc': 'สร้างป้ายกำกับสั้นๆ พร้อมสีของคุณเอง แล้วติดให้ผู้สนใจ',
  'lead.labels.limit': 'มีป้ายกำกับได้ไม่เกิน {limit} ป้าย ลบป้ายเดิมก่อนสร้างใหม่',
  'lead.labels.not_saved': 'บันทึกไม่สำเร็จ กรุณาลองอีกครั้ง',
  'lead.labels.not_deleted': 'ลบป้ายกำกับไม่สำเร็จ กรุณาลองอีกครั้ง',
  'lead.labels.unknown': 'ยังยืนยันไม่ได้ว่าสำเร็จหรือไม่',
  'lead.labels.unknown.desc': 'กดอีกครั้งเพื่อให้ระบบตรวจสอบก่อน',

  'lead.labels.delete.label': 'ลบป้ายกำกับ',
  'lead.delete.confirmation.title': 'ลบ “{name}” หรือไม่',
  'lead.delete.confirmation.description': 'ป้ายนี้จะหายไปจากผู้สนใจทุกราย'
}
