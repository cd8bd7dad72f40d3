import type { price as english } from './en'

export const price: Record<keyof typeof english, string> = {
  price_type: 'ประเภทราคา',
  selling_price: 'ราคาขาย',
  rental_price: 'ค่าเช่าต่อเดือน',
  min_price_description: 'กรุณากรอกตั้งแต่ {{price}} ขึ้นไป',
  monthly_maintenance_fee: 'ค่าส่วนกลางต่อเดือน',
  price_per_unit: 'ราคาต่อ {{unit}}',
  price_per_unit_error: 'ต่ำกว่า {{price}} กรุณาตรวจสอบ{{title}}และขนาดพื้นที่',

  price_insights: 'ข้อมูลเชิงลึกด้านราคา',
  compare_price: 'เปรียบเทียบกับทรัพย์ที่คล้ายกัน',
  enter_price_to_compare: 'ดูว่าราคาของคุณเทียบกับที่อื่นเป็นอย่างไร',
  more_price_insights: 'ข้อมูลที่คุณจะได้รับ',
  median_transacted_price: 'ราคากลางที่ซื้อขายจริง',
  your_price: 'ราคาของคุณ',
  latest_transacted_price: 'ราคาซื้อขายล่าสุด',
  median_price_similar_listings: 'ราคากลางของประกาศที่คล้ายกัน',
  price_insights_placeholder_caption: 'มีเพียงคุณที่เห็นข้อมูลนี้',
  price_insights_graph_caption: 'ราคาที่ซื้อขายจริงของทรัพย์ที่คล้ายกัน',
  estimated: 'ราคาประมาณการ',
  take_estimate: 'ใช้ราคาประมาณการเป็นราคาของฉัน',
  median: 'ราคากลาง',
  price_above_estimate: 'สูงกว่าราคาประมาณการ {{percent}}%',
  price_below_estimate: 'ต่ำกว่าราคาประมาณการ {{percent}}%',
  price_above_median: 'สูงกว่าราคากลาง {{percent}}%',
  price_below_median: 'ต่ำกว่าราคากลาง {{percent}}%',
  price_insights_alert_title: 'รับราคาประมาณการของห้องนี้',
  price_insights_alert_description: 'กรอกชั้นและเลขที่ห้องด้านบน แล้วเปรียบเทียบอีกครั้ง',
  price_insights_none: 'ยังไม่มีข้อมูลของทรัพย์ลักษณะนี้',
  price_insights_failed: 'โหลดข้อมูลไม่สำเร็จ กรุณาลองอีกครั้ง'
}
