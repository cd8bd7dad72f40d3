import { perProduct } from './perProduct'

export const th = {
  ...perProduct(
    // In Thai, only Latin names have spaces around them.
    { 'boost-v2': 'บูสต์', spotlight: 'สปอตไลต์', zephra: ' Zephra ', 'zephra-pro': ' Zephra Pro ' },
    {
      'common.duration.label': 'ระยะเวลา',
      'common.renewal.plan.value': '{value} วัน ต่ออายุอัตโนมัติ',
      'inactive.end.date.label': 'ถึง',
      'active.duration.label': 'จำนวนสัปดาห์ที่จอง',
      'active.credits.used.so.far.label': 'เครดิตที่ใช้ไปแล้ว',
      'active.credits.used.so.far.value': '{value}',
      'title.confirm': 'จอง{name}หรือไม่',
      'title.confirm.auto': 'ต่ออายุ{name}ทุกสัปดาห์หรือไม่',
      'detail.confirm.auto': 'จะต่ออายุวัน{time} และทุก 7 วันหลังจากนั้น',
      'title.cancel.auto': 'หยุดต่ออายุ{name}หรือไม่',
      'detail.cancel.auto': '{name}จะสิ้นสุดวันที่ {time}',
      confirmed: 'เริ่มใช้{name}แล้ว',
      renewal_cancelled: '{name}จะไม่ต่ออายุ',
      what_it_does: '{name}ช่วยอะไรคุณ'
    }
  ),
  'ad_product.common.inactive.default.duration.value': '{value} วัน',
  'ad_product.common.inactive.auto.credits.label': 'เครดิต',
  'ad_product.common.inactive.credits.value': '{value}',
  'ad_product.common.active.common.listing.expiry.label': 'ประกาศหมดอายุ',

  'ad_product.runs_until': 'ใช้งานได้ถึง {time}',
  'ad_product.renews_on': 'ต่ออายุวันที่ {time}',
  'ad_product.renew_weekly': 'ต่ออายุทุกสัปดาห์',
  'ad_product.renew_weekly_price': '{price} ทุก 7 วัน',
  'ad_product.renewal_price': 'ครั้งละ {price}',
  'ad_product.renewal_day': 'dddd[ที่] D MMM',
  'ad_product.renewal_time': 'dddd [เวลา] HH:mm',
  'ad_product.book': 'จองโดยใช้ {price}',
  'ad_product.confirmed_auto': 'จะต่ออายุอัตโนมัติทุกสัปดาห์',
  'ad_product.confirmed_once': 'จะสิ้นสุดโดยอัตโนมัติหลังจาก 7 วัน',
  'ad_product.renewal_cancelled_detail': 'คุณยังใช้ได้จนถึงวันสิ้นสุด',
  'ad_product.renewal_unknown': 'ยังยืนยันไม่ได้ว่าเปลี่ยนแล้วหรือไม่ กรุณาตรวจสอบก่อนลองอีกครั้ง',
  'ad_product.renewal_offline': 'ไม่ได้เชื่อมต่ออินเทอร์เน็ต จึงไม่มีการเปลี่ยนแปลงใดๆ กรุณาเชื่อมต่อแล้วลองอีกครั้ง',
  desktop: 'คอมพิวเตอร์',
  mobile: 'โทรศัพท์',

  'ad_product.amount.needed.activate.zephra': 'เครดิตที่ต้องใช้: {amount}',
  'ad_product.amount.needed.activate.zephra-pro': 'เครดิตที่ต้องใช้: {amount}',
  'ad_product.current.available.balance': 'ยอดเครดิตของคุณ: {amount}',
  'ad_product.detail.confirm_sub_detail': 'ยอดเครดิตของคุณ: {amount}',
  'ad_product.detail.confirm_sub_detail.zephra': 'ยอดเครดิตของคุณ: {amount}',
  'ad_product.detail.confirm_sub_detail.zephra-pro': 'ยอดเครดิตของคุณ: {amount}',
  'ad_product_.get.unavailable.credit': 'เครดิตของคุณไม่พอ',
  'listing.product.activate.failure': 'จองไม่สำเร็จ ไม่มีการหักเครดิต',

  'adproduct.boost.name': 'บูสต์',
  'adproduct.spotlight.name': 'สปอตไลต์',
  'adproduct.zephra.name': 'Zephra',
  'zephra_heads_up.title': '{name} จะแทนที่บริการที่ใช้อยู่',
  'zephra_heads_up.description': 'ระหว่างที่ใช้ บริการเหล่านี้จะไม่มีผลกับประกาศ แต่จำนวนวันยังลดลงทุกวัน',
  'zephra_heads_up.section_common_right_title_singular': '{value} เครดิต',
  'zephra_heads_up.section_common_right_title_plural': '{value} เครดิต',
  'zephra_heads_up.product_info_singular': 'เหลืออีก {days} วัน',
  'zephra_heads_up.product_info_plural': 'เหลืออีก {days} วัน',
  'zephra_heads_up.auto_product_info_singular': 'ต่ออายุเมื่อ {date} เหลืออีก {days} วัน',
  'zephra_heads_up.auto_product_info_plural': 'ต่ออายุเมื่อ {date} เหลืออีก {days} วัน',

  'ad_product.spotlight_sunset.title': 'สปอตไลต์กำลังจะปิดให้บริการ',
  'ad_product.spotlight_sunset.description': 'สปอตไลต์ของคุณยังใช้ได้จนถึงวันสิ้นสุด หลังจากนั้นจะจองใหม่ไม่ได้',
  'ad_product.commercial_spotlight_phasing_out.title': 'สปอตไลต์กำลังจะปิดให้บริการ',
  'ad_product.commercial_spotlight_phasing_out.description_full':
    '<b>เริ่มจากประกาศเชิงพาณิชย์ก่อน</b> <tab>สปอตไลต์ของคุณยังใช้ได้จนถึงวันสิ้นสุด หลังจากนั้นจะจองใหม่ไม่ได้</tab>'
}
