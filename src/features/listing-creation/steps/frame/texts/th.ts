import type { frame as english } from './en'

export const frame: Record<keyof typeof english, string> = {
  optional: 'ไม่บังคับ',
  text_input_placeholder: 'กรอก{{text}}',

  unit_block: 'อาคาร',
  unit_floor: 'ชั้น',
  unit_number: 'เลขที่ห้อง',
  mask_unit_number: 'ซ่อนเลขที่ห้องจากผู้อื่น',

  unchecked_title: 'ยังไม่ได้ตรวจสอบ',
  unchecked_description: 'ข้อมูลบางส่วนยังตรวจสอบไม่ได้ กรุณาตรวจสอบการเชื่อมต่อแล้วลองอีกครั้งในอีกสักครู่'
}
