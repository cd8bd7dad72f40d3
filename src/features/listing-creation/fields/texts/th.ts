import type { fields as english } from './en'

export const fields: Record<keyof typeof english, string> = {
  empty_error: 'กรุณาระบุ{{type}}',
  location_property_name_empty_error: 'กรุณากรอกชื่อโครงการหรืออาคาร',
  location_property_name_max_error: 'ใช้ได้ไม่เกิน 100 ตัวอักษร',
  location_completion_year_error: 'กรุณากรอกปี ค.ศ. เป็นตัวเลข 4 หลัก',
  location_completion_year_range_error: 'กรุณากรอกปี ค.ศ. ระหว่าง 1850 ถึง 2050',
  location_township_text_error: 'ใช้ได้ไม่เกิน 50 ตัวอักษร',
  min_floor_size_error: '{{type}}ต้องไม่น้อยกว่า {{size}}',
  headline_max_length_error: 'ใช้ได้ไม่เกิน 70 ตัวอักษร',
  headline_rule_error: 'หัวข้อนี้ไม่เป็นไปตามกฎการลงประกาศ กรุณาแก้ไข',
  description_min_word_error: 'กรุณาเขียนอย่างน้อย 20 คำ',
  description_max_length_error: 'ใช้ได้ไม่เกิน 2,000 ตัวอักษร',
  description_racist_error: 'กรุณาตัดคำที่อาจดูหมิ่นคนบางกลุ่มออก'
}
