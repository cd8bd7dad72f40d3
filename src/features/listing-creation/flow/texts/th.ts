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
  saving: 'กำลังบันทึก…',
  back: 'ย้อนกลับ',
  next: 'ถัดไป',
  close: 'ปิด',
  not_now: 'ไว้ทีหลัง',

  create_new_listing: 'ประกาศใหม่',
  your_progress: 'ความคืบหน้า',
  step_current: 'กำลังเปิดอยู่',
  step_done: 'เสร็จแล้ว',
  step_in_error: 'ต้องแก้ไข',
  step_open: 'ยังไม่ได้ทำ',

  missing_required_fields_title: 'ข้อมูลยังไม่ครบ',
  missing_required_fields_description: 'โปรดกรอกช่องที่ทำเครื่องหมายไว้ใน “{{step}}” ให้ครบ',

  save_failed: 'ยังไม่ได้บันทึกประกาศ',
  save_refused: 'ข้อมูลบางส่วนในประกาศใช้ไม่ได้ โปรดตรวจสอบแต่ละขั้นตอน',
  save_refused_headline: 'หัวข้อประกาศใช้ไม่ได้ โปรดแก้ไขแล้วลองอีกครั้ง',
  save_refused_description: 'คำบรรยายใช้ไม่ได้ โปรดแก้ไขแล้วลองอีกครั้ง',
  save_refused_texts: 'หัวข้อและคำบรรยายใช้ไม่ได้ โปรดแก้ไขแล้วลองอีกครั้ง',
  save_unanswered_title: 'ประกาศอาจบันทึกแล้ว',
  save_unanswered_description: 'เราไม่ได้รับคำตอบที่ชัดเจน โปรดตรวจดูประกาศฉบับร่างก่อนส่งอีกครั้ง มิฉะนั้นอาจมีประกาศซ้ำกัน',
  update_unanswered_title: 'ไม่แน่ใจว่าบันทึกแล้ว',
  update_unanswered_description: 'เราไม่ได้รับคำตอบที่ชัดเจน โปรดบันทึกการแก้ไขของคุณอีกครั้งในภายหลัง',
  save_again: 'ส่งอีกครั้ง',

  exit: 'ออก',
  exit_title: 'ออกโดยไม่บันทึกใช่ไหม',
  exit_description: 'คุณมีการแก้ไขที่ยังไม่ได้บันทึก',
  exit_description_unsaveable: 'สิ่งที่แก้ไขไว้จะหายไป หากต้องการบันทึก ประกาศต้องมีหัวข้อและคำบรรยายก่อน',
  exit_without_saving: 'ออกเลย',
  exit_save: 'บันทึกแล้วออก',
  exit_stay: 'แก้ไขต่อ',

  ad_credits: 'เครดิตโฆษณา',
  universal_credits: 'เครดิตรวม',
  credit_type_title: 'ชำระค่าลงประกาศด้วย',
  top_up_universal_credits: 'เติมเครดิตรวม',
  convert_ad_credits: 'แปลงเครดิตโฆษณา',
  universal_credit_heads_up_title: 'เครดิตเดียวใช้ได้ทั้งสองแพลตฟอร์ม',
  universal_credit_heads_up_description: 'เครดิตรวมลงประกาศของคุณบน Kelvaro และ Sembrio พร้อมกัน จ่ายครั้งเดียวจากยอดเดียว',
  universal_credit_heads_up_accept: 'ใช้เครดิตรวม',
  switch_unavailable: 'ยังเปลี่ยนเครดิตไม่ได้',
  switch_unavailable_ac: 'โปรดทำขั้นตอน “{{step}}” ให้เสร็จก่อน',

  editCrossListedListingModal_title: 'ประกาศนี้อยู่บน {{market}} ด้วย',
  editCrossListedListingModal_description: 'สิ่งที่คุณแก้ไขที่นี่จะเปลี่ยนบน {{market}} ด้วย',
  editCrossListedListingModal_primaryButton: 'เข้าใจแล้ว'
}
