export const stack = {
  'create_listing.choose.title': 'คุณต้องการใช้หน้าสร้างประกาศแบบใด',
  'create_listing.choose.newer': 'ใช้แบบใหม่',
  'create_listing.choose.usual': 'ใช้แบบเดิม',
  'edit_listings.edit_header': 'แก้ไขประกาศ',
  'edit_listings.step_location': 'ทำเล',
  'edit_listings.step_details': 'รายละเอียด',
  'edit_listings.step_media': 'รูปและวิดีโอ',
  'edit_listings.step_summary': 'สรุป',
  'edit_listings.step_has_errors': 'ต้องแก้ไข',
  'edit_listings.more_options': 'ตัวเลือกประกาศ',
  'edit_listings.saved_successful': 'บันทึก “{listing}” แล้ว',
  'edit_listings.maybe_created': 'การเชื่อมต่อขาดหายระหว่างบันทึก ประกาศของคุณอาจอยู่ในแบบร่างแล้ว',
  'edit_listing.fix_errors': 'โปรดตรวจสอบช่องที่มีเครื่องหมายสีแดง',
  'common.error.duplicate_listing': 'คุณมีประกาศนี้อยู่แล้ว โปรดดูในแบบร่างและประกาศที่เผยแพร่อยู่'
}
