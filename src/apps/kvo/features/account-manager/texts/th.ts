import type { Translated } from '../../../base/texts/Texts'
import type { en } from './en'

export const th: Translated<typeof en> = {
  'account_manager.title': 'ผู้ดูแลบัญชีของคุณ',
  'account_manager.customer_care': 'ฝ่ายบริการลูกค้า',
  'account_manager.copy': 'คัดลอก',
  'account_manager.copy_detail': 'คัดลอก {detail}',
  'account_manager.copied': 'คัดลอกแล้ว',
  'pack_upgrade.title': 'อัปเกรดแพ็กเกจของคุณ',
  'pack_upgrade.description': 'แพ็กเกจที่ใหญ่ขึ้นยังมีสิ่งเหล่านี้ให้คุณด้วย',
  'pack_upgrade.learn_more': 'ขั้นตอนการอัปเกรด',
  'pack_upgrade.contact': 'ติดต่อผู้ดูแลบัญชี'
}
