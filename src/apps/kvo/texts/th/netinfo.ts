export const netinfo = {
  'netinfo.heading': 'เชื่อมต่อไม่ได้',
  'netinfo.detail': 'ตรวจสอบอินเทอร์เน็ตของคุณ แล้วลองอีกครั้ง',
  'netinfo.btn.try.again': 'ลองอีกครั้ง'
}
