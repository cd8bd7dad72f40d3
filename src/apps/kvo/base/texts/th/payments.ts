import type { payments as en } from '../en/payments'

export const payments: typeof en = {
  'payment.outcome_unknown': 'การเชื่อมต่อขาดหายก่อนได้รับคำตอบ เครดิตของคุณอาจถูกใช้ไปแล้ว โปรดตรวจสอบยอดเครดิตก่อนลองอีกครั้ง',
  'payment.offline': 'คุณออฟไลน์อยู่ ยังไม่มีการหักเครดิต โปรดลองอีกครั้งเมื่อเชื่อมต่ออินเทอร์เน็ตแล้ว',
  'payment.price_unknown': 'ยังไม่ทราบราคา โปรดลองอีกครั้งในอีกสักครู่'
}
