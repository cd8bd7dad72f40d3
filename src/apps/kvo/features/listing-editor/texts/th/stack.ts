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
    'เรายังไม่ทราบผล อาจใช้เวลาสองนาทีก่อนที่ประกาศจะปรากฏ โปรดตรวจดูฉบับร่างก่อนส่งอีกครั้ง มิฉะนั้นอาจมีประกาศซ้ำกัน',
  'edit_listings.leave_maybe_created': 'เรายังไม่ทราบผล โปรดตรวจดูในฉบับร่างก่อนเขียนใหม่อีกครั้ง ต้องการออกตอนนี้หรือไม่',
  'edit_listings.create_again': 'ส่งอีกครั้ง',
  'edit_listings.not_now': 'ไว้ทีหลัง',
  'edit_listings.maybe_updated': 'เรายังไม่ทราบว่าการแก้ไขของคุณบันทึกแล้วหรือไม่ โปรดบันทึกอีกครั้งในอีกสักครู่',
  'edit_listings.unknown': 'เราไม่ได้รับคำตอบ โปรดรอสักครู่แล้วตรวจดูอีกครั้งก่อนทำซ้ำ',
  'edit_listings.offline': 'คุณออฟไลน์อยู่ จึงยังไม่มีการบันทึก โปรดลองอีกครั้งเมื่อเชื่อมต่อแล้ว',
  'edit_listing.fix_errors': 'โปรดตรวจสอบช่องที่มีเครื่องหมายสีแดง',
  'common.error.duplicate_listing': 'คุณมีประกาศนี้อยู่แล้ว โปรดดูในฉบับร่างและประกาศที่เผยแพร่อยู่'
}
