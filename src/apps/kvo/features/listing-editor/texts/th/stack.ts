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
  'edit_listings.maybe_created': 'ประกาศของคุณอาจบันทึกแล้ว',
  'edit_listings.maybe_created_description':
    'ยังไม่ทราบผล ประกาศอาจใช้เวลาสองนาทีจึงจะปรากฏ กรุณาตรวจดูฉบับร่างก่อนส่งอีกครั้ง มิฉะนั้นอาจได้ประกาศซ้ำ',
  'edit_listings.leave_maybe_created': 'ยังไม่ทราบผล กรุณาตรวจดูฉบับร่างก่อนสร้างใหม่ ต้องการหยุดตอนนี้หรือไม่',
  'edit_listings.create_again': 'ส่งอีกครั้ง',
  'edit_listings.not_now': 'ไว้ทีหลัง',
  'edit_listings.maybe_updated': 'ยังยืนยันไม่ได้ว่าบันทึกการแก้ไขแล้วหรือไม่ กรุณารอสักครู่แล้วบันทึกอีกครั้ง',
  'edit_listings.unknown': 'ไม่ได้รับคำตอบจากระบบ กรุณารอสักครู่แล้วตรวจสอบก่อนลองอีกครั้ง',
  'edit_listings.offline': 'ไม่ได้เชื่อมต่ออินเทอร์เน็ต จึงไม่ได้บันทึก กรุณาเชื่อมต่อแล้วลองอีกครั้ง',
  'edit_listing.fix_errors': 'กรุณาตรวจสอบช่องที่เป็นสีแดง',
  'common.error.duplicate_listing': 'คุณมีประกาศนี้อยู่แล้ว กรุณาดูในฉบับร่างและประกาศที่เผยแพร่อยู่'
}
