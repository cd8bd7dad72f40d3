import type { Translated } from '../../../base/texts/Texts'
import type { en } from './en'

export const th: Translated<typeof en> = {
  'common.optional': 'ไม่บังคับ',

  'accountsettings.ad_credit_balance': 'เครดิตโฆษณาคงเหลือ',
  'accountsettings.ad_credits': 'เครดิตโฆษณา: {credit}',
  'accountsettings.top_up_now': 'เติมเครดิต',
  'accountsettings.debug': 'ตั้งค่าสำหรับทดสอบ',
  'ad_credit.pending': 'รอดำเนินการ',

  'email_newsletter.email': 'อีเมลของคุณ',
  'email_newsletter.newsletters': 'จดหมายข่าว',
  'email_newsletter.newsletters_description': 'ข่าวตลาด เคล็ดลับ และข้อเสนอสำหรับเอเจนต์',
  'email_newsletter.not_saved': 'บันทึกการรับจดหมายข่าวไม่สำเร็จ กรุณาลองอีกครั้ง',
  'email_newsletter.unknown': 'ยังยืนยันไม่ได้ว่าบันทึกตัวเลือกของคุณแล้วหรือไม่ กรุณารอสักครู่แล้วตรวจสอบอีกครั้ง',

  'help_support.title': 'ความช่วยเหลือ',
  'help_support.centre': 'ศูนย์ช่วยเหลือ',
  'help_support.contact_us': 'ติดต่อเรา',

  'editprofile.about': 'เกี่ยวกับคุณ',
  'editprofile.description': 'คำแนะนำตัว',
  'editprofile.job_title': 'ตำแหน่งงาน',
  'editprofile.agency': 'บริษัทนายหน้า',
  'editprofile.website': 'เว็บไซต์',
  'editprofile.website_wrong': 'กรอกที่อยู่เว็บไซต์ เช่น https://www.example.com',
  'editprofile.address': 'ข้อมูลติดต่อ',
  'editprofile.street_address': 'ที่อยู่',
  'editprofile.street_address1': 'ที่อยู่ บรรทัดที่ 1',
  'editprofile.street_address2': 'ที่อยู่ บรรทัดที่ 2',
  'editprofile.city': 'เขต/อำเภอ',
  'editprofile.region': 'จังหวัด',
  'editprofile.postcode': 'รหัสไปรษณีย์',
  'editprofile.fax': 'แฟกซ์',
  'editprofile.name': 'ชื่อ',
  'editprofile.email': 'อีเมล',
  'editprofile.mobile': 'มือถือ',
  'editprofile.line_id': 'ไอดี LINE',
  'editprofile.personal_information': 'ข้อมูลส่วนตัว',
  'editprofile.change_personal_information': 'ต้องการแก้ไขข้อมูลหรือไม่',
  'editprofile.contact_customer_service_part': 'เฉพาะฝ่ายบริการลูกค้าเท่านั้นที่แก้ไขข้อมูลส่วนตัวได้ กรุณาติดต่อ {email}',
  'editprofile.change_photo': 'เปลี่ยนรูปภาพ',
  'editprofile.photo_not_saved': 'เปลี่ยนรูปภาพไม่สำเร็จ กรุณาลองอีกครั้ง',
  'editprofile.photo_unknown': 'ยังยืนยันไม่ได้ว่าเปลี่ยนรูปภาพแล้วหรือไม่ กรุณารอสักครู่แล้วตรวจสอบอีกครั้งก่อนเลือกใหม่',
  'editprofile.load_failed': 'โหลดโปรไฟล์ของคุณไม่สำเร็จ',
  'editprofile.list_failed': 'โหลดรายการไม่สำเร็จ กรุณาลองอีกครั้ง',
  'editprofile.saved': 'บันทึกโปรไฟล์แล้ว',
  'editprofile.not_saved': 'บันทึกโปรไฟล์ไม่สำเร็จ สิ่งที่แก้ไขยังอยู่ที่นี่ กรุณาลองอีกครั้ง',
  'editprofile.refused': 'ข้อมูลที่แก้ไขไม่ผ่านการตรวจสอบ จึงไม่ได้บันทึก กรุณาตรวจสอบแล้วลองอีกครั้ง',
  'editprofile.offline': 'ไม่ได้เชื่อมต่ออินเทอร์เน็ต จึงยังไม่ได้บันทึก สิ่งที่แก้ไขยังอยู่ที่นี่ กรุณาบันทึกอีกครั้งเมื่อเชื่อมต่อแล้ว',
  'editprofile.outcome_unknown': 'การเชื่อมต่อขาดหาย จึงยังยืนยันไม่ได้ว่าบันทึกโปรไฟล์แล้วหรือไม่ สิ่งที่แก้ไขยังอยู่ที่นี่ กรุณาบันทึกอีกครั้ง'
}
