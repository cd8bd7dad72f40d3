import type { listingType as english } from './en'

export const listingType: Record<keyof typeof english, string> = {
  this_listing_is: 'ประกาศนี้เป็น',
  category_type: 'หมวดทรัพย์',
  residential_caption: 'บ้าน คอนโด และห้องพักอาศัย',
  commercial_caption: 'สำนักงาน ร้านค้า และโรงงาน',
  what_to_do: 'ต้องการลงประกาศเพื่อ',

  renting_out: 'ต้องการปล่อยเช่า',
  rental_type: 'รูปแบบการปล่อยเช่า',

  auction: 'ขายทอดตลาด',
  about_auction: 'เกี่ยวกับการขายทอดตลาด',
  auction_description: 'ผู้ซื้อจะเห็นว่าทรัพย์นี้ขายทอดตลาดและเห็นวันที่ประมูล',
  auction_date: 'วันที่ประมูล',
  auction_date_past_error: 'กรุณาเลือกวันที่ตั้งแต่พรุ่งนี้เป็นต้นไป',

  available_from: 'พร้อมเข้าอยู่',
  available_now: 'ทันที',
  available_date: 'ตั้งแต่วันที่',
  available_date_error: 'กรุณาระบุว่าพร้อมเข้าอยู่เมื่อใด',

  lease_term: 'ระยะเวลาเช่า',

  cobroke_label: 'รับโคเอเจนต์',
  about_cobroke: 'เกี่ยวกับโคเอเจนต์',
  cobroke_description: 'เอเจนต์คนอื่นพาลูกค้ามาชมได้ และคุณแบ่งค่าคอมมิชชันกัน',
  got_it: 'เข้าใจแล้ว',

  reference_number_label: 'เลขอ้างอิงของคุณ',
  reference_number_caption: 'สำหรับบันทึกของคุณเอง ผู้อื่นจะไม่เห็น',

  contact_information: 'ข้อมูลติดต่อ',
  lister_license: 'เลขที่ใบอนุญาต CEA',
  lister_license_caption: 'เราจะค้นหาชื่อเอเจนต์จากทะเบียน',
  lister_license_checking: 'กำลังค้นหา…',
  lister_license_unknown_error: 'ไม่พบเอเจนต์ที่ใช้เลขที่ใบอนุญาตนี้',
  lister_name: 'ชื่อ',
  lister_mobile: 'เบอร์มือถือ',
  lister_phone: 'เบอร์โทรศัพท์อื่น',
  lister_email: 'อีเมล',
  lister_email_caption: 'กรอกบรรทัดละหนึ่งอีเมล',
  lister_line: 'LINE ID',
  lister_mobile_error: 'กรุณากรอกเบอร์มือถือในประเทศโดยไม่เว้นวรรค',
  lister_email_error: 'กรุณากรอกอีเมลให้ถูกต้อง เช่น name@example.com'
}
