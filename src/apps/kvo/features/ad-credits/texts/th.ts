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
  'buy_ad_credits.failed': 'ซื้อไม่สำเร็จ กรุณาลองอีกครั้ง',
  'buy_ad_credits.held':
    'มีเอเจนต์อีกคนซื้อเครดิตบนโทรศัพท์เครื่องนี้และยังไม่ได้รับเครดิต เครดิตจะเข้าเมื่อเอเจนต์คนนั้นเข้าสู่ระบบบนเครื่องนี้ หลังจากนั้น หรือเมื่อแอปสโตร์คืนเงินแล้ว คุณจึงจะซื้อได้',
  'buy_ad_credits.bought': 'ได้รับเครดิตแล้ว',
  'buy_ad_credits.invoice': 'ใบแจ้งหนี้ {invoiceId}',
  'buy_ad_credits.offer_failed': 'โหลดข้อเสนอไม่สำเร็จ',
  'buy_ad_credits.phone_only': 'ซื้อเครดิตได้ในแอปบนโทรศัพท์เท่านั้น',

  'ad_credit.order_processing': 'กำลังดำเนินการคำสั่งซื้อของคุณ',
  'ad_credit.check_again_later': 'คุณจะได้รับเครดิตทันทีที่ดำเนินการเสร็จ กรุณาตรวจสอบอีกครั้งภายหลัง เลขที่ใบแจ้งหนี้: {invoiceId}',
  'ad_credit.transaction.error.title': 'ชำระเงินไม่สำเร็จ',
  'ad_credit.transaction.error.desc': 'คุณไม่ได้รับเครดิต กรุณาติดต่อฝ่ายบริการลูกค้า เลขที่ใบแจ้งหนี้: {invoiceId}',
  'ad_credit.transaction.error.paid_back':
    'คุณไม่ได้รับเครดิต Google จะคืนเงินให้ภายในสามวัน หลังจากนั้นจึงซื้อได้อีกครั้ง หากมีข้อสงสัย กรุณาติดต่อฝ่ายบริการลูกค้า เลขที่ใบแจ้งหนี้: {invoiceId}',

  'purchase-limit-title': 'ต้องการซื้อมากกว่านี้หรือไม่',
  'purchase-limit-description': 'ในแอปซื้อได้ครั้งละหนึ่งแพ็ก หากต้องการจำนวนมาก',
  'purchase-limit-contact': 'กรุณาติดต่อผู้ดูแลบัญชีของคุณ',

  'customer_care_info.title': 'มีคำถามเรื่องการชำระเงินหรือไม่',
  'customer_care_info.desc': 'ฝ่ายบริการลูกค้ายินดีช่วยเหลือ',
  'customer_care_info.working_hour': 'วันจันทร์ถึงวันศุกร์ 9:00 ถึง 18:00 น.'
}
