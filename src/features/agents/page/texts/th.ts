export const page = {
  profile: 'โปรไฟล์',
  share_profile: 'แชร์โปรไฟล์',
  link_copied: 'คัดลอกลิงก์โปรไฟล์แล้ว',
  share_failed: 'แชร์โปรไฟล์ไม่สำเร็จ',
  refresh_error: 'รีเฟรชไม่สำเร็จ',
  ok: 'ตกลง',
  profile_leave_description: 'การแก้ไขโปรไฟล์ที่ยังไม่ได้บันทึกจะหายไป',
  content_media_guidelines_title: 'หลักเกณฑ์เนื้อหาและสื่อ',
  guidelines_contacts_title: 'ข้อมูลติดต่อในข้อความ',
  guidelines_contacts:
    'ผู้ซื้อติดต่อคุณผ่านปุ่มบนโปรไฟล์ เบอร์โทรศัพท์ อีเมล และที่อยู่เว็บไซต์ในข้อความที่คุณเขียนจะถูกซ่อนด้วยเครื่องหมายดอกจัน รวมถึงชื่อของแพลตฟอร์มอื่น',
  guidelines_photos_title: 'รูปภาพ',
  guidelines_photos: 'ไฟล์ JPG หรือ PNG ขนาดไม่เกิน 10 MB ต่อรูป สไลด์โชว์มีได้ 2 ถึง 5 รูป',
  guidelines_videos_title: 'วิดีโอ',
  guidelines_videos: 'ขนาดไม่เกิน 50 MB หรือลิงก์จาก YouTube, Vimeo หรือ TikTok',
  guidelines_documents_title: 'เอกสาร',
  guidelines_documents: 'โพสต์รองรับเฉพาะไฟล์ PDF',
  guidelines_moderation_title: 'การตรวจสอบ',
  guidelines_moderation: 'เราตรวจสอบรูปภาพและเอกสารทุกไฟล์ก่อนแสดงต่อผู้ซื้อ ไฟล์ที่ผิดกฎของแพลตฟอร์มจะไม่ผ่าน และคุณต้องเลือกไฟล์อื่นแทน'
}
