import type { autoRepost as english } from '../en/autoRepost'

export const autoRepost: Record<keyof typeof english, string> = {
  'auto_repost.header_title_summary': 'โพสต์ใหม่อัตโนมัติ',
  'auto_repost.select_days_and_time': 'เลือกวันและเวลา',
  'auto_repost.select_duration_section_title': 'เลือกระยะเวลา',
  'auto_repost.select_end_date': 'เลือกวันสิ้นสุด',
  'auto_repost.start_date': 'วันแรก',
  end_date: 'วันสุดท้าย',
  'auto_repost.change_date': 'เปลี่ยนวันที่',
  'auto_repost.no_schedule': 'ไม่โพสต์ใหม่',
  'auto_repost.schedule_add_time': 'เพิ่มเวลา',
  'auto_repost.save': 'บันทึกการเปลี่ยนแปลง',

  'auto_repost.times': 'วันและเวลา',
  'auto_repost.summary': 'สรุป',
  'auto_repost.reposted': 'โพสต์ใหม่',
  'auto_repost.every_days': 'ทุก {days} วัน',
  'auto_repost.reposts': 'จำนวนครั้ง',
  'auto_repost.total_cost': 'ค่าใช้จ่ายรวม',
  'auto_repost.reposts_left': 'จำนวนครั้งที่เหลือ',
  'auto_repost.cost_left': 'ค่าใช้จ่ายที่เหลือ',
  'auto_repost.spent': 'ใช้ไปแล้ว',
  'auto_repost.paused': 'การโพสต์ใหม่อัตโนมัตินี้หยุดชั่วคราว',
  'auto_repost.insufficient_credits_title': 'เครดิตของคุณจะไม่พอ',
  'auto_repost.insufficient_credits_description': 'เครดิตโฆษณาของคุณน้อยกว่าค่าโพสต์ใหม่ทั้งหมดนี้ การโพสต์ใหม่จะหยุดเมื่อเครดิตหมด',

  'auto_repost.schedule_now': 'ตั้งเวลาเลย',
  'auto_repost.update': 'อัปเดต',
  'auto_repost.stop': 'หยุดโพสต์ใหม่อัตโนมัติ',
  'auto_repost.back_to_listings': 'กลับไปที่ประกาศของฉัน',

  'auto_repost.confirm_alert_title': 'ตั้งเวลาโพสต์ใหม่หรือไม่',
  'auto_repost.confirm_alert_description': 'ใช้ทั้งหมด {credit} เครดิตโฆษณา',
  'auto_repost.confirm_alert_description_singular': 'ใช้ทั้งหมด {credit} เครดิตโฆษณา',
  'auto_repost.confirm_alert_subdescription': 'ระบบจะหักเครดิตเมื่อโพสต์ใหม่แต่ละครั้ง',
  'auto_repost.auto_repost.confirm_stop_title': 'หยุดโพสต์ใหม่อัตโนมัติหรือไม่',
  'auto_repost.auto_repost.confirm_stop_description': 'การโพสต์ใหม่ที่ยังไม่ถึงเวลาจะถูกยกเลิก',
  'auto_repost.auto_repost.confirm_stop_yes_button': 'หยุด',
  'auto_repost.auto_repost.confirm_stop_no_button': 'ไม่หยุด',
  'auto_repost.confirm_update_title': 'อัปเดตการโพสต์ใหม่อัตโนมัติหรือไม่',
  'auto_repost.confirm_update_description':
    'ระบบจะโพสต์ประกาศของคุณใหม่<b>ทุก {recurring} วัน</b>\nครั้งถัดไปวันที่ <b>{date}</b>',

  'auto_repost.auto_repost_successful': 'ตั้งเวลาโพสต์ใหม่อัตโนมัติแล้ว',
  'auto_repost.edited_successfully': 'อัปเดตการโพสต์ใหม่อัตโนมัติแล้ว',
  'auto_repost.stopped_successfully': 'หยุดโพสต์ใหม่อัตโนมัติแล้ว',

  'goodbye_spotlight.title': 'สปอตไลต์ปิดให้บริการแล้ว',
  'goodbye_spotlight.description': 'ซื้อสปอตไลต์ไม่ได้แล้ว ใช้ Zephra แทนได้ ซึ่งให้มากกว่าเดิม',
  'goodbye_spotlight.sub_description': 'สปอตไลต์ที่ใช้อยู่ยังใช้ได้จนถึงวันสิ้นสุด',
  'goodbye_spotlight.button_title': 'ดูเพิ่มเติม',
  'goodbye_spotlight.web_header_title': 'สปอตไลต์'
}
