import type { coverPreviews as english } from './en'

export const coverPreviews: typeof english = {
  cover_leave_description: 'สิ่งที่ยังไม่ได้บันทึกจะหายไป',
  cover_not_restored: 'ภาพปกเดิมอาจยังไม่กลับมา',
  cover_not_restored_message: 'กรุณาตรวจสอบภาพปกในโปรไฟล์ แล้วลบรูปที่ไม่ต้องการออก',
  cover_delete_title: 'ลบภาพปกของคุณหรือไม่',
  cover_delete_description: 'ผู้ซื้อจะเห็นภาพพื้นหลังธรรมดาแทน จนกว่าคุณจะเพิ่มภาพปกใหม่',
  cover_delete_unconfirmed: 'ไม่ได้รับคำตอบจากระบบ กรุณาลบอีกครั้งเพื่อความแน่ใจ',
  deleted_successfully: 'ลบสไลด์โชว์แล้ว',
  slideshow_delete: 'ลบทั้งหมด',
  slideshow_replace_title: 'แทนที่สไลด์โชว์ของคุณหรือไม่',
  slideshow_replace_description: 'ภาพปกใหม่จะแทนที่สไลด์โชว์ {{count}} รูปของคุณ',
  slideshow_replace_confirm: 'แทนที่',
  slide_remove: 'นำออก',
  slide_add: 'เพิ่มรูปภาพ',
  slide_name: 'รูปที่ {{number}} จาก {{count}}',
  slide_name_refused: 'รูปที่ {{number}} จาก {{count}}: ใช้ไม่ได้',
  slides_not_added: 'สไลด์โชว์มีได้ไม่เกิน 5 รูป ใช้ไฟล์ JPG หรือ PNG ขนาดไม่เกินรูปละ 10 MB',
  crop_too_large: 'ส่วนที่เลือกมีขนาดเกิน 10 MB กรุณาเลือกส่วนที่เล็กลง'
}
