export const common = {
  'common.back': 'ย้อนกลับ',
  'common.close': 'ปิด',
  'common.ok': 'ตกลง',
  'common.done': 'เสร็จสิ้น',
  'common.next': 'ถัดไป',
  'common.get_started': 'เริ่มใช้งาน',
  'common.hello': 'สวัสดี',
  'common.hello_name': 'สวัสดี {name}',
  'common.minus': 'ลด',
  'common.notifications': 'การแจ้งเตือน',
  'common.plus': 'เพิ่ม',
  'common.your_profile': 'โปรไฟล์ของคุณ',
  'common.required_field': 'กรุณากรอกข้อมูล',
  'common.error': 'ทำรายการไม่สำเร็จ',
  'common.unexpected_error': 'เกิดข้อผิดพลาดที่ไม่คาดคิด โปรดลองอีกครั้ง',
  'common.not_changed_offline': 'คุณออฟไลน์อยู่ ยังไม่มีการเปลี่ยนแปลงใดๆ โปรดลองอีกครั้งเมื่อเชื่อมต่ออินเทอร์เน็ตแล้ว',
  'common.change_unknown': 'เรายังไม่ทราบว่ามีการเปลี่ยนแปลงแล้วหรือไม่ โปรดตรวจสอบอีกครั้งในอีกสักครู่',

  'global_loader.close_alert_title': 'ใช้เวลานานกว่าปกติ กดตกลงหากไม่ต้องการรอ'
}
