export const shell = {
  'common.refresh': 'รีเฟรช',
  'common.cancel': 'ยกเลิก',
  'common.submit': 'ส่ง',
  'common.skip': 'ข้าม',

  'force_update.title': 'กรุณาอัปเดตแอป',
  'force_update.description': 'แอปเวอร์ชันนี้ใช้กับ Dorvelle ไม่ได้แล้ว อัปเดตเพื่อทำงานต่อจากเดิม',
  'force_update.update': 'อัปเดตเลย',

  'feedbacks.lcv3.title': 'ลงประกาศครั้งนี้เป็นอย่างไรบ้าง',
  'feedbacks.lcv3.subtitle': 'บอกเราว่าอะไรดีและอะไรควรปรับปรุง',
  'feedbacks.lcv3.message.success': 'ขอบคุณสำหรับความคิดเห็น',

  'login.change_language': 'เปลี่ยนภาษา',
  'login.network_unavailable': 'การเชื่อมต่ออินเทอร์เน็ตขาดหาย',
  'login.unsupported_account_type': 'บัญชีประเภทนี้ใช้แอปไม่ได้ หากคิดว่าไม่ถูกต้อง กรุณาติดต่อเรา'
}
