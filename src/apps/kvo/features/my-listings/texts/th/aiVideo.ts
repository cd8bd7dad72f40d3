import type { aiVideo as english } from '../en/aiVideo'

export const aiVideo: Record<keyof typeof english, string> = {
  'aivideo.title': 'วิดีโอ AI',
  'aivideo.download': 'ดาวน์โหลด',
  'aivideo.share': 'แชร์',
  'aivideo.whatsapp': 'WhatsApp',
  'aivideo.regenerate': 'สร้างวิดีโอใหม่',
  'aivideo.missing': 'โหลดวิดีโอไม่สำเร็จ กรุณาสร้างวิดีโอใหม่ หรือลองอีกครั้งภายหลัง',
  'aivideo.regenerate.success-toast.message': 'กำลังสร้างวิดีโอใหม่ของคุณ',
  'aivideo.regenerate.unknown.title': 'วิดีโอใหม่ของคุณอาจกำลังสร้างอยู่',
  'aivideo.regenerate.unknown.message': 'กรุณารอสักครู่แล้วตรวจสอบอีกครั้งก่อนขอวิดีโอใหม่',
  'aivideo.regenerate.error-toast.title': 'ยังไม่มีวิดีโอใหม่',
  'aivideo.regenerate.error-toast.message': 'สร้างวิดีโอไม่สำเร็จ กรุณาลองอีกครั้งภายหลัง',
  'common.retry': 'ลองอีกครั้ง'
}
