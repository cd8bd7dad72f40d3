export const th = {
  'buy_ad_credits.title': 'ซื้อเครดิตโฆษณา',
  'buy_ad_credits.ad_credit': '{adCredit} เครดิตโฆษณา',
  'buy_ad_credits.price_per_credit': '{pricePerAdCredit} ต่อเครดิต',
  'buy_ad_credits.credit_valid_period': 'ใช้ได้ตั้งแต่ {startDate} ถึง {endDate}',
  'buy_ad_credits.total_ad_credit': 'คุณจะได้รับ {adCredit} เครดิตโฆษณา',
  'buy_ad_credits.subtotal': 'ราคา',
  'buy_ad_credits.tax': 'ภาษี',
  'buy_ad_credits.grand_total': 'รวมทั้งหมด',
  'buy_ad_credits.buy': 'ซื้อ',
  'buy_ad_credits.buy_for': 'ซื้อในราคา {price}',
  'buy_ad_credits.buying': 'กำลังรอแอปสโตร์',
  'buy_ad_credits.failed': 'ซื้อไม่สำเร็จ โปรดลองอีกครั้ง',
  'buy_ad_credits.held':
    'มีเอเจนต์อีกคนซื้อเครดิตบนโทรศัพท์เครื่องนี้และยังไม่ได้รับเครดิต เครดิตจะเข้าเมื่อเอเจนต์คนนั้นเข้าสู่ระบบที่นี่ หลังจากนั้น หรือเมื่อแอปสโตร์คืนเงินแล้ว คุณจึงจะซื้อได้',
  'buy_ad_credits.bought': 'ได้รับเครดิตแล้ว',
  'buy_ad_credits.invoice': 'ใบแจ้งหนี้ {invoiceId}',
  'buy_ad_credits.offer_failed': 'โหลดข้อเสนอไม่สำเร็จ',
  'buy_ad_credits.phone_only': 'ซื้อเครดิตได้ในแอปบนโทรศัพท์',

  'ad_credit.order_processing': 'กำลังดำเนินการคำสั่งซื้อของคุณ',
  'ad_credit.check_again_later': 'คุณจะได้รับเครดิตทันทีที่เสร็จ โปรดตรวจสอบอีกครั้งภายหลัง เลขที่ใบแจ้งหนี้: {invoiceId}',
  'ad_credit.transaction.error.title': 'ชำระเงินไม่สำเร็จ',
  'ad_credit.transaction.error.desc': 'คุณยังไม่ได้รับเครดิต ฝ่ายดูแลลูกค้าช่วยคุณได้ เลขที่ใบแจ้งหนี้: {invoiceId}',
  'ad_credit.transaction.error.paid_back':
    'คุณยังไม่ได้รับเครดิต Google จะคืนเงินให้คุณภายในสามวัน หลังจากนั้นคุณจึงจะซื้อได้อีกครั้ง ฝ่ายดูแลลูกค้าช่วยคุณได้ เลขที่ใบแจ้งหนี้: {invoiceId}',

  'purchase-limit-title': 'ต้องการมากกว่านี้ไหม',
  'purchase-limit-description': 'แอปขายครั้งละหนึ่งแพ็ก หากต้องการจำนวนมาก',
  'purchase-limit-contact': 'โปรดติดต่อผู้ดูแลบัญชีของคุณ',

  'customer_care_info.title': 'มีคำถามเรื่องการชำระเงินไหม',
  'customer_care_info.desc': 'ฝ่ายดูแลลูกค้ายินดีช่วยเหลือ',
  'customer_care_info.working_hour': 'วันจันทร์ถึงวันศุกร์ 9:00 ถึง 18:00 น.'
}
