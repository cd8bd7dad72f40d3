export const adProducts = {
  'ad_product.repost': 'โพสต์ใหม่',
  'ad_product.auto_repost': 'โพสต์ใหม่อัตโนมัติ',
  'ad_product.boost': 'บูสต์',
  'ad_product.spotlight': 'สปอตไลต์',
  'ad_product.zephra': 'Zephra',
  'ad_product.zephra_pro': 'Zephra Pro',
  'ad_product.activate': 'เปิดใช้งาน'
}
