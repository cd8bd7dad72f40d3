import type { performance as en } from '../en/performance'
import type { Translated } from '../Texts'

export const performance: Translated<typeof en> = {
  'performance.status.avg': 'ปานกลาง',
  'performance.status.below.avg': 'ต่ำกว่าค่าเฉลี่ย',
  'performance.status.lead': 'อันดับต้น',
  'performance.status.make.lead': 'ใกล้อันดับต้น',

  'performance.recommendation.btn.edit.cover': 'เปลี่ยนรูปปก',
  'performance.recommendation.btn.inc.scr': 'ปรับปรุงประกาศ',
  'performance.recommendation.btn.ranked_spotlight': 'สปอตไลต์{price}',
  'performance.recommendation.btn.boost': 'บูสต์{price}',
  'performance.recommendation.btn.repost': 'โพสต์ใหม่{price}',
  'performance.recommendation.btn.paid_repost': 'โพสต์ใหม่แบบใช้เครดิต{price}',
  'performance.recommendation.edit.cover': 'รูปปกใหม่ช่วยให้มีคนเข้าชมมากขึ้น',
  'performance.recommendation.inc.scr': 'ประกาศที่ข้อมูลครบกว่าจะแสดงให้คนเห็นมากกว่า',
  'performance.recommendation.ranked_sporlight': 'สปอตไลต์จะแสดงประกาศของคุณเหนือผลการค้นหา',
  'performance.recommendation.boost': 'บูสต์ช่วยให้ประกาศของคุณอยู่สูงขึ้นในผลการค้นหา',
  'performance.recommendation.repost': 'โพสต์ใหม่เพื่อให้ประกาศกลับไปอยู่ในกลุ่มล่าสุด',
  'performance.recommendation.paid_repost': 'โพสต์ใหม่แบบใช้เครดิตเพื่อให้ประกาศกลับไปอยู่ในกลุ่มล่าสุด'
}
