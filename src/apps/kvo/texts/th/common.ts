export const common = {
  'common.back': 'ย้อนกลับ',
  'common.close': 'ปิด',
  'common.ok': 'ตกลง',
  'common.done': 'เสร็จสิ้น',
  'common.next': 'ถัดไป',
  'common.required_field': 'กรุณากรอกข้อมูล',

  'global_loader.close_alert_title': 'ใช้เวลานานกว่าปกติ กดตกลงหากไม่ต้องการรอ'
}
