export const location = {
  'edit_listings.location_placeholder': 'ค้นหาด้วยชื่ออาคารหรือถนน',
  'edit_listings.location_failed': 'โหลดสถานที่นี้ไม่สำเร็จ กรุณาเลือกอีกครั้ง',
  'edit_listings.location_search_failed': 'ค้นหาไม่สำเร็จ แตะเพื่อลองอีกครั้ง',
  'edit_listings.no_locations_hint_title': 'ไม่พบผลลัพธ์',
  'edit_listings.no_locations_hint_description': 'กรอกรายละเอียดอาคารเอง',
  'edit_listings.next_details': 'ถัดไป: เพิ่มรายละเอียด',
  'edit_listings.tips.title': 'คำแนะนำ',
  'edit_listings.tips.description': 'เลือกอาคารจากรายการ ระบบจะเติมที่อยู่ รูปภาพ และสิ่งอำนวยความสะดวกให้',
  'edit_listings.tips.temporary_location_description':
    'กรอกรายละเอียดอาคารเองเฉพาะเมื่อค้นหาไม่พบเท่านั้น เพราะประกาศแบบนี้มีผู้ซื้อเห็นน้อยกว่า',
  'edit_listings.tips.missing_project_link': 'แจ้งให้เราเพิ่มโครงการที่ไม่พบ',
  'edit_listings.tips.whatsapp_message': 'สวัสดีค่ะ/ครับ ไม่พบโครงการที่จะลงประกาศ ชื่อและที่อยู่ของโครงการคือ: ',
  'edit_listings.moved_title': 'ประกาศของคุณจะย้ายไปอาคารอื่น',
  'edit_listings.moved_description':
    'เมื่อบันทึกแล้ว ผู้ซื้อจะไม่เห็นข้อมูลของทรัพย์เดิม เช่น คำบรรยาย อีกต่อไป หากเลือก {former} อีกครั้ง ข้อมูลทั้งหมดจะกลับมา',
  'edit_listings.note_title': 'กรุณาตรวจสอบที่อยู่',
  'edit_listings.note_description': 'ยังไม่มีข้อมูลอาคารนี้ในระบบ ผู้ซื้อจะเห็นข้อมูลตามที่คุณกรอกไว้ที่นี่'
}
