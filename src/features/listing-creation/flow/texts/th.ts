import type { flow as english } from './en'

export const flow: Record<keyof typeof english, string> = {
  listing_type: 'ประเภทประกาศ',
  location: 'ทำเล',
  unit_details: 'รายละเอียดยูนิต',
  price: 'ราคา',
  description: 'คำบรรยาย',
  gallery: 'แกลเลอรี',
  platform_posting: 'แพลตฟอร์ม',
  preview: 'ตัวอย่าง',
  loading: 'กำลังโหลด…',
  back: 'ย้อนกลับ',
  next: 'ถัดไป'
}
