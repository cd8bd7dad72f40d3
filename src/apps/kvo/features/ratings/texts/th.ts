import type { Translated } from '../../../base/texts/Texts'
import type { en } from './en'

export const th: Translated<typeof en> = {
  'common.status': 'สถานะ',

  'agent_rating_review.title': 'คะแนนและรีวิว',
  'agent_rating_review.overview.max_rating': 'จาก 5',
  'agent_rating_review.overview.reviews': 'ได้รับ {received} รีวิว',
  'agent_rating_review.filter.title': 'เสียงจากลูกค้า',
  'agent_rating_review.filter.all': 'ทั้งหมด ({all})',
  'agent_rating_review.filter.appealed': 'ที่ขอทบทวน ({appealed})',
  'agent_rating_review.load_error': 'โหลดรีวิวของคุณไม่สำเร็จ',
  'agent_rating_review.load_more_error': 'โหลดรีวิวเพิ่มเติมไม่สำเร็จ',

  'agent_rating_review.review.hidden': 'ไม่แสดงในโปรไฟล์ของคุณ',
  'agent_rating_review.customer_name.default': 'ลูกค้า',
  'agent_rating_review.review.provided_by': 'ข้อมูลจาก {agencyName}',

  'agent_rating_review.empty.title': 'ยังไม่มีรีวิว',
  'agent_rating_review.empty.desc': 'ผู้ซื้อและผู้ขายมักเลือกเอเจนต์ที่มีคนแนะนำ ส่งลิงก์ให้ลูกค้าของคุณเพื่อให้คะแนนและเขียนรีวิว',
  'agent_rating_review.empty.share': 'ขอรีวิว',
  'agent_rating_review.empty.learn_more': 'คะแนนคิดอย่างไร',
  'agent_rating_review.empty.faq': 'เกี่ยวกับคะแนนและรีวิว',
  'agent_rating_review.empty.appealed': 'คุณไม่มีรีวิวที่ขอทบทวน',
  'agent_rating_review.share.title': 'ลูกค้าประทับใจใช่ไหม',
  'agent_rating_review.share.desc': 'ขอรีวิวตอนที่ลูกค้ายังจำได้',

  'agent_rating_review.detail.customer': 'ลูกค้า',
  'agent_rating_review.profile.name.placeholder': 'ไม่ได้ระบุชื่อ',
  'agent_rating_review.detail.date.received': 'ได้รับเมื่อ',
  'agent_rating_review.detail.overall.ratings': 'คะแนนโดยรวม',
  'agent_rating_review.detail.about': 'เกี่ยวกับ "{name}"',
  'agent_rating_review.detail.appeal.review': 'ขอให้ทบทวนรีวิวนี้',
  'agent_rating_review.detail.reply': 'ตอบกลับรีวิวนี้',
  'agent_rating_review.detail.your_reply': 'คำตอบของคุณ',

  'agent_rating_review.rating.rate.1': 'ไม่มีคะแนน',
  'agent_rating_review.rating.rate.2': 'ควรปรับปรุง',
  'agent_rating_review.rating.rate.3': 'พอใช้',
  'agent_rating_review.rating.rate.4': 'ดี',
  'agent_rating_review.rating.rate.5': 'ดีมาก',
  'agent_rating_review.rating.rate.6': 'ยอดเยี่ยม',

  'agent_rating_review.appeal.status.1': 'แสดงในโปรไฟล์ของคุณ <b>{date}</b>',
  'agent_rating_review.appeal.status.2': 'ไม่ผ่านการตรวจสอบ <b>{date}</b>',
  'agent_rating_review.appeal.status.3': 'คุณขอทบทวน เรากำลังตรวจสอบ <b>{date}</b>',
  'agent_rating_review.appeal.status.4': 'ผลการทบทวน: ไม่แสดงในโปรไฟล์ของคุณ <b>{date}</b>',
  'agent_rating_review.appeal.status.5': 'ผลการทบทวน: แสดงในโปรไฟล์ของคุณ <b>{date}</b>',

  'agent_rating_review.reply.title': 'คำตอบของคุณ',
  'agent_rating_review.reply.input_label': 'คำตอบของคุณ',
  'agent_rating_review.reply.guidance_text': 'ทุกคนที่อ่านรีวิวจะเห็นคำตอบนี้ ขอบคุณลูกค้าด้วยถ้อยคำสุภาพ และอย่าเปิดเผยข้อมูลส่วนตัว',
  'agent_rating_review.reply.submitted.title': 'ส่งคำตอบแล้ว',
  'agent_rating_review.reply.submitted.desc': 'คำตอบของคุณอยู่ใต้รีวิว ขอบคุณที่ตอบกลับลูกค้า',
  'agent_rating_review.reply.no_submitted.title': 'ยังยืนยันไม่ได้ว่าส่งคำตอบแล้ว',
  'agent_rating_review.reply.no_submitted.desc': 'ข้อความของคุณยังอยู่ครบ กรุณาตรวจสอบข้อความและอินเทอร์เน็ต แล้วส่งอีกครั้ง',
  'agent_rating_review.reply.answered.title': 'คุณตอบรีวิวนี้ไปแล้ว',
  'agent_rating_review.reply.answered.desc':
    'แต่ละรีวิวตอบได้ครั้งเดียว คำตอบแรกของคุณอยู่ใต้รีวิวแล้ว ข้อความที่เขียนครั้งนี้จึงไม่ได้เพิ่มเข้าไป',
  'agent_rating_review.reply.submit_reply_again': 'ส่งคำตอบอีกครั้ง',

  'agent_rating_review.appeal.title': 'ขอให้ทบทวน',
  'agent_rating_review.appeal.input_label': 'เหตุผลของคุณ',
  'agent_rating_review.appeal.guidance_text': 'บอกทีมตรวจสอบว่าเหตุใดควรทบทวนรีวิวนี้ มีเพียงทีมตรวจสอบที่อ่านได้ และขอทบทวนได้หนึ่งครั้ง',
  'agent_rating_review.appeal.submitted.title': 'ส่งคำขอทบทวนแล้ว',
  'agent_rating_review.appeal.submitted.desc': 'ทีมตรวจสอบกำลังพิจารณา คุณดูผลได้ในหน้ารีวิว',
  'agent_rating_review.appeal.no_submitted.title': 'ยังยืนยันไม่ได้ว่าส่งคำขอแล้ว',
  'agent_rating_review.appeal.no_submitted.desc': 'ข้อความของคุณยังอยู่ครบ กรุณาตรวจสอบข้อความและอินเทอร์เน็ต แล้วส่งอีกครั้ง',
  'agent_rating_review.appeal.answered.title': 'คุณขอให้ทบทวนรีวิวนี้ไปแล้ว',
  'agent_rating_review.appeal.answered.desc':
    'แต่ละรีวิวขอทบทวนได้ครั้งเดียว ทีมตรวจสอบได้รับคำขอแรกของคุณแล้ว ข้อความที่เขียนครั้งนี้จึงไม่ได้เพิ่มเข้าไป',
  'agent_rating_review.appeal.submit_reply_again': 'ส่งคำขอทบทวนอีกครั้ง',
  'agent_rating_review.back_to_review': 'กลับไปที่รีวิว',

  'agent_rating_review.onboarding.title_1': 'คะแนนและรีวิว',
  'agent_rating_review.onboarding.desc_1': 'ลูกค้าให้คะแนนการดูแลของคุณ คะแนนดีในโปรไฟล์ช่วยให้มีลูกค้าใหม่เข้ามา',
  'agent_rating_review.onboarding.title_2': 'อ่านเสียงจากลูกค้า',
  'agent_rating_review.onboarding.desc_2': 'รีวิวทั้งหมดอยู่ในที่เดียว และคุณตอบกลับได้ทุกรีวิว',
  'agent_rating_review.onboarding.title_3': 'ขอทบทวนเมื่อมีข้อผิดพลาด',
  'agent_rating_review.onboarding.desc_3': 'รีวิวไม่เป็นธรรมหรือเป็นของคนอื่นใช่ไหม แจ้งทีมตรวจสอบ แล้วติดตามผลได้'
}
