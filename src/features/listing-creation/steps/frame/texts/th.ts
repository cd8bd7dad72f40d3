import type { frame as english } from './en'

export const frame: Record<keyof typeof english, string> = {
  optional: 'ไม่บังคับ',
  text_input_placeholder: 'กรอก{{text}}',

  unit_block: 'อาคาร',
  unit_floor: 'ชั้น',
  unit_number: 'เลขที่ห้อง',
  mask_unit_number: 'ไม่แสดงเลขที่ห้องให้ผู้อื่นเห็น',

  unchecked_title: 'ยังไม่ได้ตรวจสอบ',
  unchecked_description: 'ข้อมูลบางส่วนยังตรวจสอบไม่ได้ โปรดตรวจสอบการเชื่อมต่อแล้วลองอีกครั้งในอีกสักครู่'
}
