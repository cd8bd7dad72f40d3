import type { description as english } from './en'

type Keys = Exclude<keyof typeof english, 'words_one'> | 'words'

export const description: Record<Keys, string> = {
  reference_note: 'บันทึกอ้างอิง',
  reference_note_tooltip_description: 'สำหรับคุณและเพื่อนร่วมงานเท่านั้น ผู้ซื้อและผู้เช่าจะไม่เห็นข้อความนี้',

  ai_generation_title: 'ให้ AI ช่วยเขียน',
  ai_generation_description: 'เราจะเขียนหัวข้อและคำบรรยายจากข้อมูลที่คุณกรอกไว้ คุณแก้ไขเพิ่มเติมได้ภายหลัง',
  auto_fill: 'เขียนให้เลย',
  writing: 'กำลังเขียน…',
  rewrite: 'เขียนใหม่อีกครั้ง',
  attempts_this_month: 'เดือนนี้ใช้ได้อีก {{remaining}} จาก {{total}} ครั้ง',
  ai_generation_failed_title: 'เขียนข้อความไม่สำเร็จ',
  ai_generation_failed_description: 'ข้อความเดิมของคุณยังอยู่ครบ กรุณารอสักครู่แล้วลองอีกครั้ง',
  ai_generation_used_up: 'เดือนนี้คุณใช้สิทธิ์ให้ AI เขียนครบแล้ว ข้อความเดิมของคุณยังอยู่ครบ',
  return_to_own_texts: 'กลับไปใช้ข้อความเดิมของฉัน',
  return_to_written_texts: 'กลับไปใช้ข้อความของ AI',

  headline: 'หัวข้อ',
  thai_headline: 'หัวข้อภาษาไทย',
  english_headline: 'หัวข้อภาษาอังกฤษ',
  thai_description: 'คำบรรยายภาษาไทย',
  english_description: 'คำบรรยายภาษาอังกฤษ',

  tips: 'เคล็ดลับ',
  headline_tooltip_description: 'บอกจุดเด่นของทรัพย์ด้วยคำสั้นๆ เช่น ทำเล วิว หรือสภาพห้อง โดยไม่ใส่เบอร์โทรศัพท์หรือลิงก์',
  good_headline_example: 'ตัวอย่างหัวข้อที่ดี:',
  headline_examples: 'ห้องมุม วิวสวน พร้อมเข้าอยู่\nคอนโดรีโนเวตใหม่ เดิน 5 นาทีถึงรถไฟฟ้า',
  description_tooltip_description:
    'เริ่มจากสิ่งที่ผู้ซื้อถามบ่อยที่สุด เช่น จำนวนห้อง สภาพห้อง และระยะทางไปสถานีรถไฟฟ้า จากนั้นเล่าถึงย่านโดยรอบและเวลาที่เข้าชมได้',

  words: '{{count}} คำ',
  words_other: '{{count}} คำ',
  description_word_count_modal_title: 'อย่างน้อย {{count}} คำ',
  description_word_count_modal_description: 'ประกาศที่มีคำบรรยายครบถ้วนมีผู้ติดต่อมากกว่า เพราะผู้อ่านรู้รายละเอียดก่อน',
  requirement: 'เงื่อนไข',
  word_count_requirement: 'คำบรรยายมีอย่างน้อย {{count}} คำ',

  note: 'หมายเหตุ',
  ai_video_note: 'เขียนคำบรรยายให้ยาวขึ้นเพื่อรับฟรี ',
  ai_video: 'วิดีโอ AI',
  ai_video_description: 'เราจะนำรูปภาพและคำบรรยายของคุณมาทำเป็นวิดีโอสั้นแนะนำทรัพย์',
  ai_video_character_count: 'คำบรรยายอย่างน้อย 600 ตัวอักษร',
  ai_video_character_photo_count: 'รูปภาพอย่างน้อย 5 รูป',

  disclaimer: 'ควรทราบ',
  disclaimer_description: 'เมื่อคุณบันทึกประกาศ AI จะเขียนหัวข้อและคำบรรยายอีกแบบสำหรับ {{market}} ด้วย'
}
