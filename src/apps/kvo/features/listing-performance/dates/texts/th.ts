export const th = {
  'datePicker.title': 'เลือกช่วงเวลา',
  'datePicker.allTime': 'ทั้งหมด',
  'datePicker.past60Days': '60 วันที่ผ่านมา',
  'datePicker.past30Days': '30 วันที่ผ่านมา',
  'datePicker.past7Days': '7 วันที่ผ่านมา',
  'datePicker.custom': 'กำหนดเอง',
  'datepicker.header': 'เลือกวันที่',
  'datepicker.footer.from': 'จาก',
  'datepicker.footer.to': 'ถึง',
  'datepicker.clear': 'ล้าง',
  'datepicker.apply': 'ใช้',

  'graph_legend.zephraPro': 'Zephra Pro',
  'graph_legend.zephraBoostRepost': 'Zephra, บูสต์ หรือโพสต์ใหม่',
  'graph_legend.boost': 'Zephra หรือบูสต์',
  'graph_legend.repost': 'โพสต์ใหม่',
  'graph_legend.promo': 'โปรโมต',
  'graph_legend.price': 'เปลี่ยนราคา',

  price_insights: 'ข้อมูลเชิงลึกด้านราคา',
  'price_insights.above': 'ราคาของคุณสูงกว่าประกาศที่คล้ายกัน {percent}%',
  'price_insights.below': 'ราคาของคุณต่ำกว่าประกาศที่คล้ายกัน {percent}%',
  'price_insights.usual': 'ราคาของคุณใกล้เคียงกับประกาศที่คล้ายกัน',
  'price_insights.listings':
    'ประกาศที่คล้ายกัน {count} รายการในระยะ {area} มีราคาตั้งแต่ {min} ถึง {max} โดยครึ่งหนึ่งมีราคาต่ำกว่า {median}',
  'price_insights.one_listing': 'ประกาศที่คล้ายกันหนึ่งรายการในระยะ {area} มีราคา {median}',
  'price_insights.failed': 'โหลดราคาของประกาศที่คล้ายกันไม่สำเร็จ',

  'recommended_actions.title': 'คำแนะนำสำหรับคุณ',
  'recommended_actions.card_title': 'ราคาสูงเกินไป',
  'recommended_actions.card_description': 'ประกาศที่คล้ายกันในบริเวณนี้มีราคาต่ำกว่า ราคาที่ต่ำลงอาจดึงดูดผู้ซื้อได้มากขึ้น',
  'recommended_actions.button': 'ปรับราคา',

  'adjust_price_modal.title': 'ปรับราคา',
  'adjust_price_modal.label': 'ราคาใหม่ ({currency})',
  'adjust_price_modal.current': 'ราคาปัจจุบัน {price}',
  'adjust_price_modal.minimum': 'ราคาต่ำสุดที่รับได้คือ {price}',
  'adjust_price_modal.error': 'เปลี่ยนราคาไม่สำเร็จ กรุณาลองอีกครั้ง',
  'adjust_price_modal.continue': 'ดำเนินการต่อ',

  'confirm_adjust_price_modal.title': 'เปลี่ยนราคาหรือไม่',
  'confirm_adjust_price_modal.prices': 'จาก {from} เป็น {to}',
  'confirm_adjust_price_modal.back': 'ย้อนกลับ',
  'confirm_adjust_price_modal.update': 'อัปเดต',
  'confirm_adjust_price_modal.done': 'เปลี่ยนราคาแล้ว',
  'confirm_adjust_price_modal.new_price': 'ผู้ซื้อเห็นราคา {price} แล้ว'
}
