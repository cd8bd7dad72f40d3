import type { entitlements as english } from '../en/entitlements'
import type { Translated } from '../Texts'

export const entitlements: Translated<typeof english> = {
  'lead.filter.lead.quality': 'ระดับความสนใจ',
  'lead.details.insights': 'ข้อมูลเชิงลึกของผู้สนใจ',
  'lead.enquirer.type': 'ประเภทผู้ติดต่อ',
  'lead.download': 'ดาวน์โหลดรายชื่อผู้สนใจ',
  'lead.labels': 'ป้ายกำกับ',

  'market.watch.masscobroke.button': 'โคเอเจนต์ได้หลายประกาศในครั้งเดียว ไม่ใช่แค่ทีละประกาศ',
  'market.watch.watchlist_no_name_error': 'กรุณาตั้งชื่อ',
  'market.watch.alert_settings.feedback.thanks_for_feedback': 'ขอบคุณสำหรับความคิดเห็น',
  'common.share': 'แชร์',
  'market.watch.watchlist_notifications.price_changes': 'การเปลี่ยนแปลงราคา',
  'upgrade.screen.entitlement.push_notification.title': 'การแจ้งเตือนรายชั่วโมง',
  'adproduct.zephra_pro.name': 'Zephra Pro',

  'upgrade.screen.failure': 'ตรวจสอบแพ็กเกจของคุณไม่สำเร็จ กรุณาลองอีกครั้ง',
  'upgrade.screen.benefit.download.1.title': 'ผู้สนใจทั้งหมดในไฟล์เดียว',
  'upgrade.screen.benefit.download.1.description': 'จัดเรียง จดสิ่งที่ตกลงกันไว้ และแชร์ให้ทีมได้',
  'upgrade.screen.benefit.download.2.title': 'ตอบก่อนใคร',
  'upgrade.screen.benefit.download.2.description': 'เห็นทันทีว่าใครควรโทรหาก่อน แล้วปิดการขายได้มากขึ้น',
  'upgrade.screen.benefit.download.3.title': 'ลดงานที่ต้องทำเอง',
  'upgrade.screen.benefit.download.3.description': 'งานที่เคยใช้เวลาทั้งเย็น เสร็จได้ในนาทีเดียว',
  'upgrade.screen.benefit.hourlyNotification.1.title': 'ประกาศใหม่ภายในหนึ่งชั่วโมง',
  'upgrade.screen.benefit.hourlyNotification.1.description': 'รู้ว่ามีประกาศใหม่ในทำเลของคุณภายในวันเดียวกัน',
  'upgrade.screen.benefit.priceChanges.1.title': 'ราคาดีสำหรับผู้ซื้อของคุณ',
  'upgrade.screen.benefit.priceChanges.1.description': 'รู้ว่าใครลดราคา แล้วบอกผู้ซื้อของคุณได้ก่อนใคร',

  'ad_product.zephra-pro.unlock.benefit.1.title': 'ผู้ซื้อเห็นประกาศของคุณมากขึ้น',
  'ad_product.zephra-pro.unlock.benefit.1.desc': 'โดดเด่นในผลการค้นหาด้วยรูปที่ใหญ่กว่า',
  'ad_product.zephra-pro.unlock.benefit.2.title': 'ชื่อของคุณอยู่คู่ประกาศ',
  'ad_product.zephra-pro.unlock.benefit.2.desc': 'ผู้ซื้อเห็นรูปและบริษัทของคุณ จึงรู้ว่าต้องโทรหาใคร',
  'ad_product.zephra-pro.unlock.benefit.3.title': 'ตัวเลขที่ช่วยให้ขายได้',
  'ad_product.zephra-pro.unlock.benefit.3.desc': 'ดูว่าผู้ซื้อสนใจอะไร และอะไรทำให้มีคนติดต่อเข้ามา'
}
