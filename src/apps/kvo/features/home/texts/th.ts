import type { en } from './en'

export const th: typeof en = {
  'home.title': 'หน้าหลัก',
  'home.hello': 'สวัสดี',
  'home.new_messages': 'ข้อความใหม่',
  'home.reward_points': 'คะแนนสะสม',
  'home.agency': 'บริษัทนายหน้า',
  'home.market': 'ประเทศ',
  'home.package_until': 'แพ็กเกจใช้ได้ถึง',
  'home.language': 'ภาษา',
  'home.sign_out': 'ออกจากระบบ',
  'home.sign_out_question': 'ต้องการออกจากระบบไหม',
  'home.sign_out_description': 'คุณต้องใช้รหัสผ่านเพื่อเข้าสู่ระบบอีกครั้ง',
  'home.market_sg': 'สิงคโปร์',
  'home.market_my': 'มาเลเซีย',
  'home.market_th': 'ไทย'
}
