export const frame = {
  save: 'บันทึก',
  saving: 'กำลังบันทึก …',
  saved_successfully: 'บันทึกการเปลี่ยนแปลงแล้ว',
  failed_to_save: 'บันทึกการเปลี่ยนแปลงไม่สำเร็จ',
  failed_to_save_offline: 'คุณออฟไลน์อยู่ โปรดเชื่อมต่ออินเทอร์เน็ตแล้วบันทึกอีกครั้ง',
  failed_to_save_retry: 'ข้อมูลที่คุณกรอกยังอยู่ครบ โปรดบันทึกอีกครั้ง',
  save_unconfirmed: 'ยังไม่ทราบว่าบันทึกการเปลี่ยนแปลงแล้วหรือไม่',
  save_unconfirmed_retry: 'ไม่ได้รับคำตอบจากระบบ โปรดบันทึกอีกครั้งเพื่อความแน่ใจ',
  'common.cancel': 'ยกเลิก',
  read_more: 'อ่านเพิ่มเติม',
  read_less: 'แสดงน้อยลง',
  section_edit: 'แก้ไข: {{title}}',
  section_add: 'เพิ่ม: {{title}}',
  section_locked: 'ไม่รวมอยู่ในแพ็กเกจของคุณ: {{title}}',
  event_redirection_title: 'คุณกำลังออกจากแอป',
  event_redirection_description: 'ลิงก์นี้นำไปยังเว็บไซต์ภายนอก และจะเปิดในอีกสักครู่'
}
