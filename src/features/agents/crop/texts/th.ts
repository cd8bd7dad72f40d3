import type { crop as english } from './en'

export const crop: typeof english = {
  crop_title: 'ครอบตัดรูปของคุณ',
  crop_confirm: 'ใช้รูปนี้',
  crop_area: 'รูปภาพ: ลาก หรือเลื่อนด้วยปุ่มลูกศร',
  crop_area_phone: 'รูปภาพ',
  crop_move_left: 'เลื่อนไปทางซ้าย',
  crop_move_right: 'เลื่อนไปทางขวา',
  crop_move_up: 'เลื่อนขึ้น',
  crop_move_down: 'เลื่อนลง',
  crop_zoom_in: 'ซูมเข้า',
  crop_zoom_out: 'ซูมออก',
  crop_discard_title: 'ออกโดยไม่ครอบตัดหรือไม่',
  crop_discard_description: 'รูปภาพจะยังเหมือนเดิม',
  crop_unreadable: 'เปิดไฟล์นี้เป็นรูปภาพไม่ได้ กรุณาเลือกไฟล์อื่น',
  crop_failed: 'ครอบตัดรูปไม่สำเร็จ',
  crop_failed_message: 'พื้นที่ในอุปกรณ์ของคุณอาจเต็ม กรุณาเพิ่มพื้นที่ว่างแล้วลองอีกครั้ง'
}
