export const th = {
  'listing_performance.screen_title': 'ประสิทธิภาพประกาศ',
  'listing_performance.updated': 'อัปเดตล่าสุด {time}',
  'listing_performance.failed': 'โหลดตัวเลขไม่สำเร็จ กรุณาลองอีกครั้ง',
  'listing_performance.listing_failed': 'โหลดประกาศนี้และราคาไม่สำเร็จ',
  'listing_performance.updates_failed': 'โหลดข้อมูลการเปลี่ยนราคาไม่สำเร็จ',
  'listing_performance.empty': 'ยังไม่มีตัวเลขของช่วงวันที่นี้',
  'listing_performance.explainer': 'ความหมายของตัวเลข',
  'listing_performance.explainer.impressions': 'จำนวนครั้งที่ประกาศปรากฏในผลการค้นหาและรายการแนะนำ',
  'listing_performance.explainer.views': 'จำนวนครั้งที่มีผู้เปิดอ่านประกาศของคุณ',
  'listing_performance.explainer.leads': 'จำนวนครั้งที่มีผู้ติดต่อคุณเกี่ยวกับประกาศนี้',

  'lpi.tooltip.desc.0': 'ตัวเลขเหล่านี้เป็นของช่วงวันที่ที่แสดงอยู่ แตะเพื่อเลือกช่วงอื่น',
  'lpi.tooltip.desc.1': 'แตะที่ตัวเลขเพื่อดูว่าเปลี่ยนไปอย่างไรในแต่ละวัน',
  'lpi.tooltip.desc.2': 'ดูว่าใช้บริการโฆษณาในวันใดบ้าง และราคาเปลี่ยนเมื่อใด',
  'lpi.tooltip.desc.3': 'เทียบราคาของคุณกับประกาศที่คล้ายกันในบริเวณใกล้เคียง',
  'price_insights.got_it': 'เข้าใจแล้ว',

  'lpi.feedback_modal.title': 'ความคิดเห็น',
  'lpi.feedback_modal.content.title': 'ข้อมูลเหล่านี้มีประโยชน์แค่ไหน',
  'lpi.feedback_modal.resume_feedback.content.title': 'คุณเขียนความคิดเห็นค้างไว้',
  'lpi.resume_feedback.btn.title': 'เขียนต่อ',
  'lpi.feedback_modal.rating.positive': 'มีประโยชน์',
  'lpi.feedback_modal.rating.negative': 'ไม่มีประโยชน์',
  'lpi.feedback_modal.comment': 'บอกเราเพิ่มเติม (ไม่บังคับ)',
  'lpi.feedback_modal.failed': 'ยังยืนยันไม่ได้ว่าเราได้รับความคิดเห็นแล้ว กรุณาส่งอีกครั้ง',
  'lpi.feedback_modal.thanks': 'ขอบคุณสำหรับความคิดเห็น'
}
