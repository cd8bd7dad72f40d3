import type { video as en } from '../en/video'
import type { Translated } from '../Texts'

export const video: Translated<typeof en> = {
  'edit_listings.embed_video.malformed_link': 'ลิงก์นี้ไม่สมบูรณ์ กรุณาคัดลอกจากหน้าวิดีโออีกครั้ง',
  'edit_listings.embed_video.playlist_not_supported': 'ลิงก์นี้เป็นเพลย์ลิสต์ กรุณาวางลิงก์ของวิดีโอเพียงรายการเดียว',
  'edit_listings.embed_video.unchecked':
    'ขณะนี้เราตรวจสอบลิงก์แบบสั้นนี้ไม่ได้ กรุณาลองอีกครั้งภายหลัง หรือวางลิงก์ของวิดีโอที่แสดงในเบราว์เซอร์',
  'edit_listings.embed_video.unsupported_platform':
    'เราแสดงลิงก์นี้ไม่ได้ กรุณาใช้ลิงก์ของวิดีโอบน YouTube, Vimeo, TikTok, Instagram หรือ Facebook'
}
