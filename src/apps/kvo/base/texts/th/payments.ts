import type { payments as en } from '../en/payments'

export const payments: typeof en = {
  'payment.outcome_unknown': 'เรายังไม่ทราบว่าดำเนินการสำเร็จหรือไม่ ระบบอาจกำลังดำเนินการอยู่ โปรดรอสองนาทีก่อนลองอีกครั้ง',
  'payment.offline': 'คุณออฟไลน์อยู่ ยังไม่มีการหักเครดิต โปรดลองอีกครั้งเมื่อเชื่อมต่ออินเทอร์เน็ตแล้ว',
  'payment.price_unknown': 'ยังไม่ทราบราคา โปรดลองอีกครั้งในอีกสักครู่',
  'payment.price_changed': 'ราคามีการเปลี่ยนแปลง โปรดดูราคาใหม่ก่อนลองอีกครั้ง'
}
