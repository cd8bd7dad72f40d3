export const adProducts = {
  'ad_product.repost': 'Repost',
  'ad_product.auto_repost': 'Auto-repost',
  'ad_product.boost': 'Boost',
  'ad_product.spotlight': 'Spotlight',
  'ad_product.zephra': 'Zephra',
  'ad_product.zephra_pro': 'Zephra Pro',
  'ad_product.activate': 'Activate'
}
