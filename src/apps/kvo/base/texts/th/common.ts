export const common = {
  'common.back': 'ย้อนกลับ',
  'common.close': 'ปิด',
  'common.ok': 'ตกลง',
  'common.done': 'เสร็จสิ้น',
  'common.next': 'ถัดไป',
  'common.apply': 'ตกลง',
  'common.search': 'ค้นหา',
  'common.get_started': 'เริ่มใช้งาน',
  'common.hello': 'สวัสดี',
  'common.hello_name': 'สวัสดี {name}',
  'common.minus': 'ลด',
  'common.notifications': 'การแจ้งเตือน',
  'common.plus': 'เพิ่ม',
  'common.your_profile': 'โปรไฟล์ของคุณ',
  'common.required_field': 'กรุณากรอกข้อมูล',
  'common.error': 'ทำรายการไม่สำเร็จ',
  'common.unexpected_error': 'เกิดข้อผิดพลาด กรุณาลองอีกครั้ง',
  'common.not_changed_offline': 'ไม่ได้เชื่อมต่ออินเทอร์เน็ต จึงไม่มีการเปลี่ยนแปลงใดๆ กรุณาเชื่อมต่อแล้วลองอีกครั้ง',
  'common.change_unknown': 'ยังยืนยันไม่ได้ว่าเปลี่ยนแล้วหรือไม่ กรุณารอสักครู่แล้วตรวจสอบอีกครั้ง',

  'global_loader.close_alert_title': 'ใช้เวลานานกว่าปกติ กด “ตกลง” หากไม่ต้องการรอ'
}
