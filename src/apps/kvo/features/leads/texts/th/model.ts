import { BuildProfile } from '@platform/build/BuildProfile'

export const model = {
  'lead.section.today': 'วันนี้',
  'lead.section.yesterday': 'เมื่อวาน',
  'lead.section.last_seven_days': '7 วันที่ผ่านมา',
  'lead.section.last_thirty_days': '30 วันที่ผ่านมา',
  'lead.section.earlier': 'ก่อนหน้านี้',

  'leads.whatsapp': 'WhatsApp',
  'leads.kvo_whatsapp': `WhatsApp ผ่าน ${BuildProfile.select({ thailand: 'Tallowen', default: 'Kelvaro' })}`,
  'leads.email': 'อีเมล',
  'leads.sms': 'ข้อความ SMS',
  'leads.call': 'โทร',
  'leads.view_phone': 'ดูเบอร์โทรของคุณ',
  'leads.line': 'LINE',

  'lead.enquirer.interest.buying': 'ต้องการซื้อ',
  'lead.enquirer.interest.renting': 'ต้องการเช่า',
  'lead.enquirer.interest.selling': 'ต้องการขาย',
  'lead.enquirer.interest.letting': 'ต้องการปล่อยเช่า',
  'lead.enquirer.interest.other': 'เรื่องอื่น',

  'lead.details.looking.for': 'กำลังมองหา',
  'lead.details.looking.for.address': '{type} ใน{district}',
  'lead.details.no.bedrooms.bathrooms': 'ห้องนอนและห้องน้ำ',
  'lead.details.no.bedrooms.bathrooms.desc': '{bed} ห้องนอน {bath} ห้องน้ำ',
  'lead.details.no.recent.contact': 'ติดต่อเอเจนต์เมื่อเร็วๆ นี้',
  'lead.details.recently.contacts_singular': '{total} คน',
  'lead.details.recently.contacts_plural': '{total} คน',
  'lead.details.recently.contacts_more_than_ten_agents': 'มากกว่า 10 คน',

  'lead.whatsapp.for_sale': 'ประกาศขาย',
  'lead.whatsapp.for_rent': 'ประกาศให้เช่า',
  'lead.whatsapp.intent.buy': 'การซื้อบ้าน',
  'lead.whatsapp.intent.rent': 'การเช่าบ้าน',
  'lead.whatsapp.intent.sell': 'การขายบ้านของคุณ',
  'lead.whatsapp.intent.let': 'การปล่อยเช่าบ้านของคุณ',
  'lead.whatsapp.listing_message_template':
    'เรียนคุณลูกค้า ขอบคุณที่สอบถามเมื่อ {contactDate} เวลา {contactTime} เรื่อง “{listingTitle}” {listingType}: {listingUrl} รบกวนแจ้งเวลาที่สะดวกให้ติดต่อกลับ จากเอเจนต์ {agentFullName}',
  'lead.whatsapp.listing_message_template_empty':
    'เรียนคุณลูกค้า ขอบคุณที่สอบถามเมื่อ {contactDate} เวลา {contactTime} เรื่อง “{listingTitle}” {listingType}: {listingUrl} รบกวนแจ้งเวลาที่สะดวกให้ติดต่อกลับ',
  'lead.whatsapp.profile_message_template':
    'เรียนคุณลูกค้า ขอบคุณที่ติดต่อมาเมื่อ {contactDate} เวลา {contactTime} เรื่อง{intent} ดูโปรไฟล์ได้ที่ {profileUrl} รบกวนแจ้งเวลาที่สะดวกให้ติดต่อกลับ จากเอเจนต์ {agentFullName}',
  'lead.whatsapp.profile_message_template_empty':
    'เรียนคุณลูกค้า ขอบคุณที่ติดต่อมาเมื่อ {contactDate} เวลา {contactTime} เรื่อง{intent} ดูโปรไฟล์ได้ที่ {profileUrl} รบกวนแจ้งเวลาที่สะดวกให้ติดต่อกลับ',
  'lead.whatsapp.default_message_template': 'เรียนคุณลูกค้า ขอบคุณที่ติดต่อมาเมื่อ {contactDate} ยินดีให้ข้อมูลเพิ่มเติม สอบถามได้เลย',
  'lead.whatsapp.cobroke_lead_message_template':
    'ขอบคุณที่สอบถามเมื่อ {contactDate} เรื่อง “{listingTitle}”: {listingUrl} ยินดีรับโคเอเจนต์ รบกวนแจ้งเวลาที่ลูกค้าสะดวกเข้าชม',
  'lead.whatsapp.cobroke_message_template':
    'เรียนคุณ {receivingAgentFullName} เอเจนต์ {sendingAgentFullName} มีลูกค้าสนใจ “{listingName}”: {listingUrl} ไม่ทราบว่ารับโคเอเจนต์หรือไม่',
  'lead.whatsapp.cobroke_message_template_empty':
    'เรียนคุณ {receivingAgentFullName} มีลูกค้าสนใจ “{listingName}”: {listingUrl} ไม่ทราบว่ารับโคเอเจนต์หรือไม่',

  'lead.preference.months_singular': '{count} เดือน',
  'lead.preference.months_plural': '{count} เดือน',
  'lead.preference.years_singular': '{count} ปี',
  'lead.preference.years_plural': '{count} ปี',
  'lead.preference.area': BuildProfile.select({ thailand: '{count} ตร.ม.', default: '{count} ตร.ฟุต' }),
  'lead.preference.Nationality': 'สัญชาติ',
  'lead.preference.LeaseTerm': 'ระยะเวลาเช่า',
  'lead.preference.MoveInDate': 'วันที่ย้ายเข้า',
  'lead.preference.NumberOfOccupants': 'จำนวนผู้อยู่อาศัย',
  'lead.preference.Pets': 'มีสัตว์เลี้ยง',
  'lead.preference.Budget': 'งบประมาณ',
  'lead.preference.Occupation': 'อาชีพ',
  'lead.preference.PassType': 'ใบอนุญาตพำนัก',
  'lead.preference.FurnishingPreference': 'เฟอร์นิเจอร์',
  'lead.preference.PurchaseTime': 'ต้องการซื้อภายใน',
  'lead.preference.PreApprovedLoan': 'สินเชื่ออนุมัติแล้ว',
  'lead.preference.Purpose': 'วัตถุประสงค์',
  'lead.preference.ExistingProperty': 'มีทรัพย์อยู่แล้ว',
  'lead.preference.TenantType': 'ประเภทผู้เช่า',
  'lead.preference.Message': 'ข้อความ',
  'lead.preference.Address': 'ที่อยู่',
  'lead.preference.PropertyType': 'ประเภททรัพย์',
  'lead.preference.SellDate': 'ต้องการขายภายใน',
  'lead.preference.PropertySize': 'พื้นที่ใช้สอย',
  'lead.preference.SellPrice': 'ราคาที่ต้องการ',
  'lead.preference.Negotiable': 'ต่อรองราคาได้',
  'lead.preference.PropertyAge': 'อายุอาคาร'
}
