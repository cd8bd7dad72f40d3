export const person = {
  photo_of: 'รูปของ {{name}}',
  edit_photo: 'เปลี่ยนรูปของคุณ',
  verified_agent: 'เอเจนต์ที่ยืนยันตัวตนแล้ว',
  job_title: 'ตำแหน่งงาน',
  licences: 'ใบอนุญาต {{licences}}',
  featured_review: 'รีวิวเด่น',
  rating_of: '{{value}} จาก {{max}} ดาว',
  feedback: 'คุณคิดอย่างไรกับหน้านี้',
  feedback_like: 'ชอบ',
  feedback_dislike: 'ไม่ชอบ'
}
