export const upgrade = {
  upgrade_title: 'ให้ผู้ซื้อรู้จักคุณมากขึ้น',
  upgrade_description: 'เมื่ออัปเกรดแพ็กเกจ โปรไฟล์ของคุณจะแสดงประกาศ ทักษะ และผลงานการปิดดีลด้วย',
  upgrade_learn_more: 'ดูเพิ่มเติม',
  upgrade_btn_title: 'อัปเกรด',
  upgrade_screen_title: 'อัปเกรดแพ็กเกจ',
  upgrade_lacks_feature: 'แพ็กเกจของคุณยังไม่มี “{{feature}}”',
  upgrade_lacks_more: 'แพ็กเกจของคุณแสดงโปรไฟล์แบบย่อ',
  upgrade_ask_manager: 'ผู้ดูแลบัญชีของคุณช่วยแนะนำแพ็กเกจที่เหมาะกับคุณและแจ้งราคาได้',
  upgrade_ask_care: 'ฝ่ายบริการลูกค้าช่วยแนะนำแพ็กเกจที่เหมาะกับคุณและแจ้งราคาได้',
  upgrade_customer_care: 'ฝ่ายบริการลูกค้า',
  upgrade_call: 'โทร',
  upgrade_write: 'ส่งอีเมล'
}
