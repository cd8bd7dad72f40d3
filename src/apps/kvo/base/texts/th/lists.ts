import type { lists as en } from '../en/lists'
import type { Translated } from '../Texts'

export const lists: Translated<typeof en> = {
  'edit_listings.create_header': 'สร้างประกาศ',

  'common.beta': 'เบต้า',
  'tools.scoutvale.title': 'Scoutvale',
  'tools.scoutvale.description': 'ค้นหาเจ้าของที่อาจต้องการขาย',
  'tools.project-insights.title': 'ข้อมูลเชิงลึกโครงการ',
  'tools.project-insights.description': 'ดูราคาขายและค่าเช่าของที่อยู่อาศัยในโครงการ',
  'tools.unit-insights.title': 'ข้อมูลเชิงลึกยูนิต',
  'tools.unit-insights.description': 'ดูประวัติและมูลค่าของที่อยู่อาศัยแต่ละหลัง',

  'verified_agent_badge.title': 'ยืนยันตัวตนแล้ว',
  'verified_agent.preEkyc.title': 'ยืนยันตัวตนเพื่อรับเครื่องหมาย',
  'verified_agent.preEkyc.description': 'ให้ลูกค้ารู้ว่าตัวตนและใบอนุญาตของคุณผ่านการตรวจสอบแล้ว',
  'verified_agent.inProgress.title': 'ยืนยันตัวตนให้เสร็จสมบูรณ์',
  'verified_agent.inProgress.description': 'คุณเริ่มไว้แล้ว ใช้เวลาอีกเพียงไม่กี่นาที',
  'verified_agent.postEkyc.title': 'ขั้นต่อไปคือยืนยันใบอนุญาต',
  'verified_agent.postEkyc.description': 'ตัวตนของคุณผ่านการยืนยันแล้ว เหลือเพียงใบอนุญาต',
  'verified_agent.postVerification.title': 'คุณเป็นเอเจนต์ที่ยืนยันตัวตนแล้ว',
  'verified_agent.postVerification.description': 'ลูกค้าจะเห็นเครื่องหมายนี้ในโปรไฟล์และประกาศของคุณ',
  'verified_agent.badgeRemoved.title': 'เครื่องหมายของคุณถูกนำออก',
  'verified_agent.badgeRemoved.description': 'หากคิดว่าไม่ถูกต้อง คุณขอให้ตรวจสอบอีกครั้งได้',
  'verified_agent.licenseExpired.title': 'ใบอนุญาตของคุณหมดอายุแล้ว',
  'verified_agent.licenseExpired.description': 'ยืนยันใบอนุญาตใหม่เพื่อรับเครื่องหมายคืน',
  'verified_agent.ekycRejected.title': 'ยืนยันตัวตนไม่สำเร็จ',
  'verified_agent.ekycRejected.description': 'ลองอีกครั้งในที่ที่มีแสงเพียงพอ และเตรียมบัตรประจำตัวไว้',
  'verified_agent.verificationOnHold.title': 'เรากำลังตรวจสอบข้อมูลของคุณ',
  'verified_agent.verificationOnHold.description': 'ไม่ต้องดำเนินการใดๆ เราจะแจ้งให้ทราบเมื่อเสร็จแล้ว',
  'verified_agent.verificationRejected.title': 'การยืนยันไม่ผ่าน',
  'verified_agent.verificationRejected.description': 'ใบอนุญาตไม่ตรงกับข้อมูลในระบบ กรุณาติดต่อฝ่ายบริการลูกค้า',
  'verified_agent.action.KnowMore': 'ดูเพิ่มเติม',
  'verified_agent.action.ProceedToeKYC': 'ดำเนินการต่อ',
  'verified_agent.action.TryAgain': 'ลองอีกครั้ง',
  'verified_agent.action.VerifyNow': 'ยืนยันใบอนุญาต',
  'verified_agent.action.Reactivate': 'รับเครื่องหมายคืน',
  'verified_agent.action.Appeal': 'ขอให้ตรวจสอบอีกครั้ง',
  verified_agent_pre_ekyc_card_footer_more_than_300_slots: 'เหลือ 300 ที่ขึ้นไป',
  verified_agent_pre_ekyc_card_footer_between_100_300_slots: 'เหลือไม่ถึง 300 ที่',
  verified_agent_pre_ekyc_card_footer_less_than_100_slots: 'เหลือไม่ถึง 100 ที่',
  verified_agent_pre_ekyc_card_footer_slots_full: 'ขณะนี้ที่เต็มแล้ว',
  'verified_agent.slots_info': 'เกี่ยวกับจำนวนที่',
  'verified_agent.slots_tip': 'เรายืนยันเอเจนต์ได้ครั้งละจำนวนจำกัด และเปิดรับเพิ่มเป็นระยะ',
  'verified_agent.sheet':
    'เอเจนต์ที่ยืนยันตัวตนแล้วมีเครื่องหมายที่ลูกค้าไว้วางใจ เราตรวจสอบสองอย่าง คือตัวตนของคุณด้วยบัตรประจำตัวและรูปถ่าย และใบอนุญาตของคุณ ทั้งสองขั้นตอนอยู่ในบัญชีของคุณ',
  'verified_agent.sheet_action': 'ไปที่บัญชีของฉัน'
}
