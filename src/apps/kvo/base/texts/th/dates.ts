import type { dates as en } from '../en/dates'
import type { Translated } from '../Texts'

export const dates: Translated<typeof en> = {
  'auto_repost.weekday_sunday_short': 'อา.',
  'auto_repost.weekday_monday_short': 'จ.',
  'auto_repost.weekday_tuesday_short': 'อ.',
  'auto_repost.weekday_wednesday_short': 'พ.',
  'auto_repost.weekday_thursday_short': 'พฤ.',
  'auto_repost.weekday_friday_short': 'ศ.',
  'auto_repost.weekday_saturday_short': 'ส.',
  'auto_repost.schedule_every_sunday_title': 'ทุกวันอาทิตย์',
  'auto_repost.schedule_every_monday_title': 'ทุกวันจันทร์',
  'auto_repost.schedule_every_tuesday_title': 'ทุกวันอังคาร',
  'auto_repost.schedule_every_wednesday_title': 'ทุกวันพุธ',
  'auto_repost.schedule_every_thursday_title': 'ทุกวันพฤหัสบดี',
  'auto_repost.schedule_every_friday_title': 'ทุกวันศุกร์',
  'auto_repost.schedule_every_saturday_title': 'ทุกวันเสาร์',
  'auto_repost.custom_tab': 'กำหนดเอง',
  'auto_repost.14_days_tab': '14 วัน',
  'auto_repost.30_days_tab': '30 วัน',
  'countdown.ticker': '{hours}{minutes}{seconds}',
  'date_range.title': 'เลือกวันที่',
  'date_range.start': 'ตั้งแต่',
  'date_range.end': 'ถึง',
  'date_range.previous_month': 'เดือนก่อนหน้า',
  'date_range.next_month': 'เดือนถัดไป',
  'datepicker.cancel': 'ยกเลิก',
  'datepicker.confirm': 'ยืนยัน',
  hours: 'น.'
}
