import type { Translated } from '../../../base/texts/Texts'
import type { en } from './en'

export const th: Translated<typeof en> = {
  'more.title': 'เพิ่มเติม',
  'more.account': 'บัญชีของคุณ',
  'more.edit_profile': 'แก้ไขโปรไฟล์',
  'more.edit_public_profile': 'แก้ไขโปรไฟล์สาธารณะ',
  'more.package': 'แพ็กเกจ{until}',
  'more.account_settings': 'ตั้งค่าบัญชี',
  'more.buy_ad_credits': 'ซื้อเครดิตโฆษณา',
  'more.ad_credit_report': 'รายงานเครดิตโฆษณา',
  'more.billing_receipts': 'ใบเสร็จรับเงิน',
  'more.market_watch': 'ติดตามตลาด',
  'more.newsletters': 'อีเมลและจดหมายข่าว',
  'more.notifications': 'การแจ้งเตือน',
  'more.help': 'ความช่วยเหลือ',
  'more.language': 'ภาษา',
  'more.sign_out': 'ออกจากระบบ',
  'more.sign_out_question': 'ต้องการออกจากระบบหรือไม่',
  'more.sign_out_description': 'คุณต้องใช้รหัสผ่านเพื่อเข้าสู่ระบบอีกครั้ง',
  'listings.until': 'ใช้ได้ถึง',

  'summit_club_rewards.row_title': 'สมาชิกระดับ {tier} · {points} คะแนน',
  'summit_club_rewards.row_title_no_points': 'สมาชิกระดับ {tier}',
  'summit_club_rewards.description_elite': 'คุณเป็นสมาชิกระดับ Elite สะสมคะแนนเพื่อเลื่อนเป็น Silver',
  'summit_club_rewards.description_silver': 'คุณเป็นสมาชิกระดับ Silver สะสมคะแนนเพื่อเลื่อนเป็น Gold',
  'summit_club_rewards.description_gold': 'คุณเป็นสมาชิกระดับ Gold สะสมคะแนนเพื่อเลื่อนเป็น Platinum',
  'summit_club_rewards.description_platinum': 'คุณเป็นสมาชิกระดับ Platinum สะสมคะแนนต่อเพื่อเลื่อนระดับ',
  'summit_club_rewards.description_titanium': 'คุณเป็นสมาชิกระดับ Titanium สะสมคะแนนเพื่อเลื่อนเป็น Solitaire',
  'summit_club_rewards.description_solitaire': 'คุณเป็นสมาชิกระดับ Solitaire ซึ่งเป็นระดับสูงสุด',
  'summit_club_rewards.description_black': 'คุณเป็นสมาชิกระดับ Black ซึ่งเป็นระดับสูงสุด'
}
